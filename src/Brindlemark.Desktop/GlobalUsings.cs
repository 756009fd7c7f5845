global using System.Numerics;
global using Brindlemark.Runtime;
global using Brindlemark.Toolkit;
global using SDL;
global using SkiaSharp;
global using static SDL.SDL3;
