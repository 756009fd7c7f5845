using System.Globalization;
using System.Reflection;

namespace Brindlemark.Game.Model.Tutorial;

/// <summary>A call that a step of a lesson makes on a named control.</summary>
public sealed class TutorialBroadCastMethod
{
    /// <summary>
    /// A call is best written as one text: "TutorialUI.PopStates 1" is the control, its method and what that is given.
    /// </summary>
    public string targetObject = "";
    public string broadcastMethod = "";
    public bool sendPointerData;
    public string methodArgument = "";

    /// <summary>Reads "Object.Method" or "Object.Method argument".</summary>
    public static TutorialBroadCastMethod FromText(string text) =>
        text.Split('.', 2) is [var target, var call] && call.Split(' ', 2) is [var method, .. var argument]
            ? new() { targetObject = target, broadcastMethod = method, methodArgument = string.Concat(argument) }
            : throw new FormatException("a call reads 'Object.Method argument'");

    /// <summary>The public method of a class that answers the call, if it has one.</summary>
    public MethodInfo? MethodOf(Type type) => Array.Find(type.GetMethods(), method =>
        method.Name == broadcastMethod && method.GetParameters() switch
        {
            [] => methodArgument == "" && !sendPointerData,
            [var only] when only.ParameterType == typeof(PointerEvent) => methodArgument == "",
            [var only] => methodArgument != "" && only.ParameterType.IsAssignableTo(typeof(IConvertible)),
            _ => false,
        });

    /// <summary>Calls the node or, failing that, the first of its behaviours that answers.</summary>
    public void SendTo(Node target)
    {
        foreach (var receiver in target.Behaviours.Prepend<Component>(target))
        {
            if (MethodOf(receiver.GetType()) is not { } method)
                continue;
            var arguments = Array.ConvertAll(method.GetParameters(), parameter => ArgumentFor(parameter, target));
            method.Invoke(receiver, BindingFlags.DoNotWrapExceptions, null, arguments, null);
            return;
        }
        Log.Error($"'{targetObject}' has no operation '{broadcastMethod}'");
    }

    private object? ArgumentFor(ParameterInfo parameter, Node target) =>
        methodArgument != "" ? Convert.ChangeType(methodArgument, parameter.ParameterType, CultureInfo.InvariantCulture)
        : sendPointerData ? new PointerEvent { Position = target.WorldCentre }
        : null;
}
