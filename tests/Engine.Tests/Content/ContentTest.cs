/*
 * Gives other tests a world filled from a string of XML, and components to fill it with. Use
 * builds the library, Write turns a finished tree into one line that a test can compare, and
 * Faults holds the errors logged on the way. Write shows components by their ToString, so most
 * classes here print their settings there, and a change to one of those texts changes what tests
 * compare with. Between them the classes cover settings of many kinds, such as references, lists,
 * dictionaries, structs and interfaces.
 */
using System.Text;

namespace Drellix.Engine.Tests.Content;

/// <summary>A world whose content is written in the test.</summary>
public abstract class ContentTest : WorldTest
{
    protected ContentLibrary Use(string xml)
    {
        // Both assemblies are needed: the contents name the engine's classes as well as the ones
        // below.
        var classes = new ClassRegistry(typeof(World).Assembly, typeof(ContentTest).Assembly);
        return World.UseContent(ContentIndex.Of([("test.xml", $"<Content>{xml}</Content>")]), classes);
    }

    /// <summary>The log without what other tests' worlds may write.</summary>
    protected string Faults => string.Join("\n", World.Log.Lines.Where(line => line.Level == LogLevel.Error).Select(line => line.Text));

    /// <summary>A tree on one line: Name[Component(setting=value)]{children}.</summary>
    protected static string Write(SceneObject tree)
    {
        var text = new StringBuilder(tree.Name);
        if (!tree.IsSwitchedOn) text.Append('-');
        if (tree.Transform.LocalPosition != default) text.Append(Place(tree.Transform.LocalPosition));
        if (tree.Components.Count > 0) text.Append('[').AppendJoin(' ', tree.Components).Append(']');
        if (tree.Transform.ChildCount > 0) text.Append('{').AppendJoin(' ', tree.Transform.Children.Select(child => Write(child.Object))).Append('}');
        return text.ToString();
    }

    static string Place(Vector3 at) => FormattableString.Invariant($"@{at.X},{at.Y}{(at.Z == 0 ? "" : FormattableString.Invariant($",{at.Z}"))}");
}

class Gun : Component
{
    [Setting("Rounds in one burst.")] protected int _rounds = 1;
    /// <summary>
    /// The prefix differs from that of _rounds, yet both are dropped: contents call these settings
    /// speed and rounds.
    /// </summary>
    [Setting] protected float m_Speed = 2;

    /// <summary>
    /// Takes the name of the actual class, so a HeavyGun shows itself as such.
    /// </summary>
    public override string ToString() => FormattableString.Invariant($"{GetType().Name}({_rounds},{m_Speed})");
}

sealed class HeavyGun : Gun;

[Several]
sealed class Plate : Component
{
    [Setting] public Vector3 At;
    [Setting] public Vector3 Size;
    [Setting] public Colour Colour = Colour.White;

    /// <summary>
    /// Shows the X values alone; a difference in Y, Z or colour does not appear.
    /// </summary>
    public override string ToString() => FormattableString.Invariant($"Plate({At.X}/{Size.X})");
}

/// <summary>
/// Fulfilled by plain classes and by the component WhenHit, so a setting of this type has to take
/// both.
/// </summary>
interface IRule
{
    string Say();
}

sealed class AfterTime : IRule
{
    [Setting] float _time;

    public string Say() => FormattableString.Invariant($"after {_time}");
}

/// <summary>Has something of its own in each setting.</summary>
sealed class Siren : Component
{
    /// <summary>
    /// These starting values are what a description of the class shows as defaults: OutBack, "-"
    /// for no calls, and new AfterTime.
    /// </summary>
    [Setting] Easing _ease = Ease.OutBack;
    [Setting] Calls _onEnd = new();
    [Setting] IRule _rule = new AfterTime();
}

sealed class NearEngine : IRule
{
    [Setting] Engine? _engine;

    public string Say() => $"near {_engine?.Object.Name}";
}

/// <summary>Corrects itself, then complains of what is left.</summary>
sealed class Patrol : Component, IChecked
{
    [Setting] int _points;
    [Setting("Where it goes.", Required = true)] SceneObject? _path;

    /// <summary>
    /// Runs before Check, so 12 points become 9 and pass, while -3 become 0 and are still reported
    /// as fewer than 2.
    /// </summary>
    protected internal override void OnFilled() => _points = Math.Clamp(_points, 0, 9);

    public IEnumerable<string> Check() => _points < 2 ? ["a patrol has 2 points or more."] : [];

    public override string ToString() => $"Patrol({_points})";
}

/// <summary>Counts on its setting, as the type says.</summary>
sealed class Lamp : Component
{
    [Setting] SceneObject _bulb;

    public override string ToString() => "Lamp";
}

/// <summary>
/// The type of the setting is open here and is settled by the class that derives, so GunRack takes
/// a Gun.
/// </summary>
abstract class Rack<T> : Component where T : Gun
{
    [Setting] public T Gun;
}

sealed class GunRack : Rack<Gun>;

/// <summary>Looks at what another component counts on.</summary>
sealed class RackGuard : Component, IChecked
{
    [Setting] GunRack _rack;

    /// <summary>
    /// Reads through the rack and its gun without a test for null, so both must be filled before
    /// this is called.
    /// </summary>
    public IEnumerable<string> Check() => _rack.Gun.Object.IsSwitchedOn ? [] : ["the gun is away."];
}

sealed class WhenHit : Component, IRule
{
    [Setting] int _hits;

    public string Say() => $"when hit {_hits}";

    public override string ToString() => Say();
}

struct Loot
{
    [Setting] public string Name;
    [Setting] public int Count;
    [Setting] public SceneObject? From;

    /// <summary>
    /// Three coins from Chest read coin*3&lt;Chest; without a source the last part is missing.
    /// </summary>
    public override readonly string ToString() => $"{Name}*{Count}{(From is null ? "" : "<" + From.Name)}";
}

[Partner]
sealed class Engine : Component
{
    public override string ToString() => "Engine";
}

sealed class Holder : Component
{
    [Setting] public Gun? Gun;
    [Setting] public SceneObject? Target;
    [Setting] public Gun[]? Barrels;
    [Setting] public IRule? Rule;
    [Setting] public List<IRule>? Rules;
    [Setting] public List<Loot>? Loot;
    [Setting] public Dictionary<int, float>? Chances;
    [Setting] public Dictionary<SceneObject, int>? Stock;
    [Setting] public Engine? Engine;
    [Setting] public Calls? OnEnd;

    public override string ToString()
    {
        // Settings left null are not written. An empty list of rules still shows as "rules=", but
        // empty barrels do not show. OnEnd is not written at all.
        var parts = new List<string>();
        if (Gun is not null) parts.Add($"gun={Gun.Object.Name}:{Gun}");
        if (Target is not null) parts.Add($"target={Target.Name}");
        if (Barrels is { Length: > 0 }) parts.Add($"barrels={string.Join("+", Barrels.Select(gun => gun.Object.Name))}");
        if (Rule is not null) parts.Add($"rule={Rule.Say()}");
        if (Rules is not null) parts.Add($"rules={string.Join("+", Rules.Select(rule => rule.Say()))}");
        if (Loot is not null) parts.Add($"loot={string.Join("+", Loot)}");
        // Chances are fractions, so they are written with the invariant culture: key 1 with 0.5
        // gives 1:0.5.
        if (Chances is not null)
            parts.Add("chances=" + string.Join("+", Chances.Select(pair => FormattableString.Invariant($"{pair.Key}:{pair.Value}"))));
        if (Stock is not null) parts.Add($"stock={string.Join("+", Stock.Select(pair => $"{pair.Key.Name}:{pair.Value}"))}");
        if (Engine is not null) parts.Add($"engine={Engine.Object.Name}");
        return $"Holder({string.Join(" ", parts)})";
    }
}
