/*
 * Tells listeners of Log.OnLine how serious a line is.
 */
namespace Brindlemark.Runtime;

public enum LogLevel { Info, Warning, Error }
