global using System.Numerics;
global using Brindlemark.Game.App;
global using Brindlemark.Game.Model.Attributes;
global using Brindlemark.Game.Model.Effects;
global using Brindlemark.Game.Ui.Look;
global using Brindlemark.Runtime;
global using Brindlemark.Toolkit;
global using SkiaSharp;
