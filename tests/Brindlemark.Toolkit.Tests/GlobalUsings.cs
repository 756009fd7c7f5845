global using System.Numerics;
global using Brindlemark.Runtime;
global using SkiaSharp;
