global using System.Numerics;
global using Brindlemark.Runtime;
global using Brindlemark.Toolkit;
global using SkiaSharp;
