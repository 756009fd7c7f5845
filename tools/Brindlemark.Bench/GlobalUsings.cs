global using Brindlemark.Testing;
