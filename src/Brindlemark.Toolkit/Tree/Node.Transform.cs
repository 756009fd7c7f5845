namespace Brindlemark.Toolkit;

// How a node is moved, turned and faded after layout. None of it lays anything out again.
public partial class Node
{
    private static readonly Vector2 Middle = new(.5f);

    /// <summary>Canvas units away from where the layout put it.</summary>
    public Vector2 Shift { get; set => SetAndMove(ref field, value); }

    public float Scale { get; set => SetAndMove(ref field, value); } = 1;

    /// <summary>A further scale per axis; negative mirrors.</summary>
    public Vector2 Stretch { get; set => SetAndMove(ref field, value); } = Vector2.One;

    /// <summary>Degrees, clockwise.</summary>
    public float Rotation { get; set => SetAndMove(ref field, value); }

    /// <summary>The point that scale and rotation leave alone, as fractions of its size.</summary>
    public Vector2 Pivot { get; set => SetAndMove(ref field, value); } = Middle;

    /// <summary>From 0 to 1, for the whole branch as one picture.</summary>
    public float Opacity { get; set => SetAndMove(ref field, Maths.Clamp01(value)); } = 1;

    /// <summary>Makes it a mask: children are neither drawn nor hit outside its rectangle.</summary>
    public bool ClipsChildren { get; set => SetAndMove(ref field, value); }

    /// <summary>The corner radius of the mask.</summary>
    public float ClipRadius { get; set => SetAndMove(ref field, value); }

    /// <summary>Its rectangle in canvas units from the stage's upper left corner.</summary>
    public SKRect WorldRect => ToWorld().MapRect(Box);

    public Vector2 WorldCentre => ToWorld().MapPoint(Size.X / 2, Size.Y / 2);

    public Vector2 LocalToWorld(Vector2 point) => ToWorld().MapPoint(point);

    public Vector2 WorldToLocal(Vector2 point) => ToWorld().Invert().MapPoint(point);

    private SKMatrix ToParent
    {
        get
        {
            var corner = new Vector2(Rect.Left, Rect.Top) + Shift;
            if (Scale == 1 && Rotation == 0 && Stretch == Vector2.One)
                return SKMatrix.CreateTranslation(corner.X, corner.Y);
            var pivot = Pivot * Size;
            return SKMatrix.CreateTranslation(corner.X + pivot.X, corner.Y + pivot.Y)
                .PreConcat(SKMatrix.CreateRotationDegrees(Rotation))
                .PreConcat(SKMatrix.CreateScale(Scale * Stretch.X, Scale * Stretch.Y))
                .PreConcat(SKMatrix.CreateTranslation(-pivot.X, -pivot.Y));
        }
    }

    private SKMatrix ToWorld()
    {
        UpdateLayout();
        var matrix = ToParent;
        for (var node = Parent; node is not null; node = node.Parent)
            matrix = node.ToParent.PreConcat(matrix);
        return matrix;
    }

    private void SetAndMove<T>(ref T store, T value)
    {
        if (EqualityComparer<T>.Default.Equals(store, value))
            return;
        store = value;
        InvalidateBranch();
    }
}
