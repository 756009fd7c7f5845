using System.Globalization;

namespace Brindlemark.Game.Ui.Frame;

/// <summary>Numbers and dates are written as the player's country does, as far as the fonts have its signs.</summary>
public static class ReadableCulture
{
    public static void Adopt()
    {
        var (own, plain) = ((CultureInfo)CultureInfo.CurrentCulture.Clone(), CultureInfo.InvariantCulture);
        var letters = Fonts.Family(Typeface.Book, default);
        var drawsNumbers = letters.CanDraw(string.Create(own, $"{-12345.6:N1}{.5:P0}"));
        var drawsDates = letters.CanDraw(string.Create(own, $"{Clock.LocalNow:g}"));
        if (drawsNumbers && drawsDates)
            return;
        own.NumberFormat = drawsNumbers ? own.NumberFormat : plain.NumberFormat;
        own.DateTimeFormat = drawsDates ? own.DateTimeFormat : plain.DateTimeFormat;
        CultureInfo.CurrentCulture = own;
    }
}
