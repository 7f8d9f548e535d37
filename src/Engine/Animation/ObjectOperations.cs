using System.Globalization;
using System.Reflection;

namespace Drellix.Engine.Animation;

/// <summary>
/// Runs operations by name, with at most one number or word, on the first component of an object that has them:
/// "Fire 2; PlaySound reload". Each text is looked up once.
/// </summary>
sealed class ObjectOperations(SceneObject target)
{
    readonly Dictionary<string, Action> _known = [];

    public void Run(string text)
    {
        if (!_known.TryGetValue(text, out var call)) _known.Add(text, call = Find(text));
        Guard.Run(call);
    }

    Action Find(string text)
    {
        Action? all = null;
        foreach (var part in text.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)) all += FindOne(part);
        return all ?? (static () => { });
    }

    Action? FindOne(string text)
    {
        int space = text.IndexOf(' ');
        var (name, constant) = space < 0 ? (text, null) : (text[..space], text[(space + 1)..].Trim());
        foreach (object on in (object[])[.. target.Components, target])
            foreach (var method in on.GetType().GetMethods(BindingFlags.Instance | BindingFlags.Public))
                if (method.Name == name && method.ReturnType == typeof(void) && Bind(on, method, constant) is { } call)
                    return () => { if (on.IsAlive()) call(); };
        Log.Error($"\"{target.Path}\" has no operation \"{text}\".");
        return null;
    }

    static Action? Bind(object on, MethodInfo method, string? constant)
    {
        var parameters = method.GetParameters();
        if (constant is null) return parameters.Length == 0 ? method.CreateDelegate<Action>(on) : null;
        if (parameters.Length != 1) return null;
        if (parameters[0].ParameterType == typeof(int) && int.TryParse(constant, CultureInfo.InvariantCulture, out int whole))
        {
            var call = method.CreateDelegate<Action<int>>(on);
            return () => call(whole);
        }
        if (parameters[0].ParameterType == typeof(float) && float.TryParse(constant, CultureInfo.InvariantCulture, out float number))
        {
            var call = method.CreateDelegate<Action<float>>(on);
            return () => call(number);
        }
        if (parameters[0].ParameterType != typeof(string)) return null;
        var withText = method.CreateDelegate<Action<string>>(on);
        return () => withText(constant);
    }
}
