using System.Reflection;
using Drellix.Engine.Content.Trees;

namespace Drellix.Engine.Content.Building;

/// <summary>Reads "#Door.Open; #Siren.PlaySound boss_warning".</summary>
sealed class CallReader(TreeBuilder builder, ContentLibrary library)
{
    const BindingFlags Open = BindingFlags.Instance | BindingFlags.Public;

    public Calls Read(TextValue value, object owner)
    {
        var calls = new List<Call>();
        foreach (var part in value.Text.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            if (part != "none" && ReadOne(value with { Text = part }, owner) is { } call) calls.Add(call);
        return new Calls([.. calls]);
    }

    Call? ReadOne(TextValue value, object owner)
    {
        int space = value.Text.IndexOf(' ');
        var head = space < 0 ? value.Text : value.Text[..space];
        var constant = space < 0 ? null : value.Text[(space + 1)..].Trim();
        int dot = head.LastIndexOf('.');
        object? target = (owner as Component)?.Object;
        if (dot >= 0)
        {
            if (!head.StartsWith('#'))
            {
                builder.Fault(value.Spot, $"\"{head}\": a target starts with \"#\".");
                return null;
            }
            target = builder.Follow(value with { Text = head[..dot] });
        }
        if (target is null) return null;

        var operation = head[(dot + 1)..];
        foreach (var on in Candidates(target))
            foreach (var method in on.GetType().GetMethods(Open))
            {
                if (method.Name != operation || method.IsGenericMethod || Constants(method, constant, value) is not { } constants) continue;
                return new Call(on, method, constants);
            }
        builder.Fault(value.Spot, $"{LinkText.Plain(head)}: there is no operation {operation}{(constant is null ? "" : $" that takes \"{LinkText.Plain(constant)}\"")}.");
        return null;
    }

    static IEnumerable<object> Candidates(object target) => target is SceneObject on ? [on, .. on.Components] : [target];

    /// <summary>The arguments of a call, or null when the method wants others.</summary>
    object?[]? Constants(MethodInfo method, string? constant, TextValue value)
    {
        var parameters = method.GetParameters();
        int given = constant is null ? 0 : 1;
        if (parameters.Length < given || parameters.Skip(given).Any(parameter => !parameter.HasDefaultValue)) return null;
        var constants = Array.ConvertAll(parameters, parameter => parameter.DefaultValue);
        if (constant is null) return constants;
        var type = parameters[0].ParameterType;
        if (constant.StartsWith('#')) constants[0] = builder.Follow(value with { Text = constant }) is { } found ? Links.Fitting(type, found) : null;
        else if (library.Values.TryRead(type, constant, out var read)) constants[0] = read;
        else if (type == typeof(SceneObject) || typeof(Component).IsAssignableFrom(type)) constants[0] = library.Template(constant, value.Spot) is { } template ? Links.Fitting(type, template) : null;
        else return null;
        return constants[0] is null ? null : constants;
    }
}
