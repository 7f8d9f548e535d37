/*
 * Splits a text at its semicolons and turns each part into a call with a target, an operation and
 * perhaps a constant. The builder follows the links and collects the faults, so a bad part is left
 * out while the others still count. Call.Find gets ReadConstant as a callback, since the type of
 * the constant depends on the parameter.
 */
using System.Reflection;
using Drellix.Engine.Content.Trees;

namespace Drellix.Engine.Content.Building;

/// <summary>Reads "#Door.Open; #Siren.PlaySound boss_warning".</summary>
sealed class CallReader(TreeBuilder builder, ContentLibrary library)
{
    /// <param name="own">The object meant where no target is written.</param>
    public Calls Read(TextValue value, SceneObject? own)
    {
        var calls = new List<Call>();
        foreach (var part in value.Text.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            if (part != "none" && ReadOne(value with { Text = part }, own) is { } call) calls.Add(call);
        return new Calls([.. calls]);
    }

    Call? ReadOne(TextValue value, SceneObject? own)
    {
        int space = value.Text.IndexOf(' ');
        var head = space < 0 ? value.Text : value.Text[..space];
        var constant = space < 0 ? null : value.Text[(space + 1)..].Trim();
        // The last dot splits off the operation: "#A.B.Open" means Open on "#A.B". Without a dot
        // the index is -1, so the whole head is the operation and the target stays own.
        int dot = head.LastIndexOf('.');
        object? target = own;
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
        if (Call.Find(target, operation, constant, (wanted, text) => ReadConstant(wanted, value with { Text = text })) is { } call) return call;
        builder.Fault(value.Spot,
            $"{LinkText.Plain(head)}: there is no operation {operation}{(constant is null ? "" : $" that takes \"{LinkText.Plain(constant)}\"")}.");
        return null;
    }

    /// <summary>
    /// Tries a link, then a plain value, then a template; null means that the text does not suit
    /// the parameter.
    /// </summary>
    object? ReadConstant(ParameterInfo wanted, TextValue value)
    {
        var type = wanted.ParameterType;
        if (value.Text.StartsWith('#')) return builder.Follow(value) is { } found ? Links.Fitting(type, found) : null;
        if (library.Values.TryRead(type, value.Text, out var read))
        {
            if (wanted.GetCustomAttribute<NamesAttribute>() is { } names) library.Expect(names.Kind, value.Text, value.Spot);
            return read;
        }
        // Other types must not reach library.Template, where their text would be taken for the
        // name of a template.
        bool isLink = type == typeof(SceneObject) || typeof(Component).IsAssignableFrom(type);
        return isLink && library.Template(value.Text, value.Spot) is { } template ? Links.Fitting(type, template) : null;
    }
}
