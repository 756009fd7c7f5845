global using Brindlemark.Testing;
global using static Brindlemark.Bot.Chore;
global using static Brindlemark.Bot.Live;
