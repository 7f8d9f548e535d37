using System.Reflection;

namespace Drellix.Engine.Animation;

/// <summary>
/// Runs operations of one object by name, with at most one constant: "Fire 2; PlaySound reload". Each text is looked up once,
/// as the motions that hold it serve many objects.
/// </summary>
sealed class ObjectOperations(SceneObject target)
{
    readonly Dictionary<string, Calls> _known = [];

    public void Run(string text)
    {
        if (!_known.TryGetValue(text, out var calls)) _known.Add(text, calls = Find(text));
        calls.Run();
    }

    Calls Find(string text)
    {
        var calls = new List<Call>();
        foreach (var part in text.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            var words = part.Split(' ', 2);
            if (Call.Find(target, words[0], words.Length > 1 ? words[1] : null, Read) is { } call) calls.Add(call);
            else Log.Error($"\"{target.Path}\" has no operation \"{part}\".");
        }
        return new Calls([.. calls]);
    }

    object? Read(ParameterInfo wanted, string constant) =>
        target.World.Content.Values.TryRead(wanted.ParameterType, constant, out var value) ? value : null;
}
