namespace Brindlemark.Game.Ui.Look;

/// <summary>
/// The theme's colours: one name, one role. They have defaults because the loading screen is drawn before any theme.
/// </summary>
public sealed class ThemePalette
{
    public SKColor ink = new(0xFF2A1812);             // outlines, text on parchment
    public SKColor night = new(0xFF1E120E);           // deepest shade, dimming
    public SKColor board = new(0xFF33211A);           // ground under rows
    public SKColor plank = new(0xFF4C3327);           // rows and text panels
    public SKColor wood = new(0xFF8A5A38);            // frames, beams, posts
    public SKColor woodLight = new(0xFFB67C4B);
    public SKColor woodDark = new(0xFF5E3A25);
    public SKColor parchment = new(0xFFF6E7C6);
    public SKColor parchmentShade = new(0xFFDDC190);
    public SKColor brass = new(0xFFEDB84A);
    public SKColor brassLight = new(0xFFFFE39A);
    public SKColor brassDark = new(0xFFA66A26);
    public SKColor text = new(0xFFFFF4DF);
    public SKColor textSoft = new(0xFFD2BA9C);
    public SKColor leaf = new(0xFF6FA542);            // confirm, gain
    public SKColor brick = new(0xFFC8503C);           // refuse, loss
    public SKColor teal = new(0xFF3E8F8A);            // selection, information
    public SKColor plum = new(0xFF84559E);            // boosts, magic
    public SKColor sky = new(0xFF4C83B8);
    public SKColor amber = new(0xFFE08A2E);
    public SKColor health = new(0xFFD9483F);
    public SKColor experience = new(0xFF4A9FC4);
    public SKColor progress = new(0xFFF0A63A);
    public SKColor off = new(0xFF7B6A5C);             // controls that cannot be used now
    public SKColor gain = new(0xFFA5DC6E);            // texts on wood: enough, more, good
    public SKColor loss = new(0xFFFF9480);            // texts on wood: too little, less, bad
    public SKColor lamplight = new(0xFFFFE58A);       // rays, banners
}
