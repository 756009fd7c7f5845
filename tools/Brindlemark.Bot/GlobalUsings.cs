global using Brindlemark.Testing;
global using static Brindlemark.Bot.Habit;
global using static Brindlemark.Bot.Live;
