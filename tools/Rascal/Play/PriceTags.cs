using System.Text.RegularExpressions;
using Drellix.Game.App.Screens.Views;
using Drellix.Game.App.Services;
using Drellix.Game.UI.Shared;
using Drellix.Game.UI.Tutorials;

namespace Drellix.Rascal.Play;

/// <summary>What the screen says that a control costs, read when a finger goes down on it.</summary>
sealed partial class PriceTags
{
    /// <summary>How far around a number its icon may stand: in so many nodes above it.</summary>
    const int MostFrames = 3;

    /// <summary>Kits and shards of one type have icons of their own.</summary>
    const int MostKinds = 10;

    /// <param name="Steps">From the control up to the first node that also holds this text.</param>
    /// <param name="IsNeed">Says how much there is of what is needed.</param>
    readonly record struct Tag(int Steps, string[] Icons, string Amount, bool IsNeed);

    readonly Tag[] _tags;

    PriceTags(string control, IScreenPresenter? screen, Tag[] tags) => (Control, Screen, _tags) = (control, screen, tags);

    public string Control { get; }

    /// <summary>On which the control lies, or which lies above it.</summary>
    public IScreenPresenter? Screen { get; }

    /// <summary>None where no control lies.</summary>
    public static PriceTags? Read(Device device, Vector2 place)
    {
        if (FindControl(device, place) is not { } control) return null;
        var around = new List<Transform>();
        for (var node = control.Transform; node is not null; node = node.Parent)
        {
            around.Add(node);
            if (node.Object.Get<BaseView>() is not null) break;
        }
        var known = AllIcons(device);
        var tags = new List<Tag>();
        foreach (var text in around[^1].Object.GetAllBelow<TextWidget>())
        {
            string written = text.Text;
            // The bars at the top say what the player has.
            if (!written.Any(char.IsAsciiDigit) || text.Object.GetAbove<CurrencyBar>() is not null) continue;
            string bare = Markup.Replace(written, " ");
            string needed = bare[(bare.LastIndexOf('/') + 1)..];
            if (Number.Match(needed) is not { Success: true, Value: var amount }) continue;
            int steps = around.IndexOf(CommonNode(text.Transform, around));
            tags.Add(new Tag(steps, IconsOf(text, written, known), amount, needed.Length < bare.Length));
        }
        return new PriceTags(Fingers.NameOf(control.Object.GetAbove<Widget>()!), device.Screens.CurrentScreen, [.. tags]);
    }

    /// <summary>What stands nearest to the control says how much it takes of something.</summary>
    /// <returns>What it says instead, if that is something else.</returns>
    public string? Refute(string icon, int paid)
    {
        var same = Array.FindAll(_tags, tag => tag.Icons.Contains(icon));
        if (same.Length == 0) return $"{Control} shows no {icon}";
        int nearest = same.Min(static tag => tag.Steps);
        return Refute(Array.FindAll(same, tag => tag.Steps == nearest), paid);
    }

    /// <summary>A price in this stands on the control or right beside it, not just somewhere in the window.</summary>
    public bool Bears(string icon) => Array.Exists(_tags, tag => tag.Steps <= 1 && tag.Icons.Contains(icon));

    /// <summary>The same for a control that led to the window in which was paid: it may show no price at all.</summary>
    public string? RefuteQuestion(string icon, int paid)
    {
        var own = Array.FindAll(_tags, tag => tag is { Steps: 0, IsNeed: false } && tag.Icons.Contains(icon));
        return own.Length == 0 ? null : Refute(own, paid);
    }

    /// <summary>Something else that the control asks for, itself or in a list of all that it takes.</summary>
    public string? FindUnpaid(string[] paid)
    {
        var needs = Array.FindAll(_tags, static tag => tag.IsNeed);
        int list = needs.Where(tag => tag.Icons.Intersect(paid).Any()).Select(static tag => tag.Steps).DefaultIfEmpty(-1).Min();
        var unpaid = Array.Find(_tags, tag => (tag.IsNeed ? tag.Steps == list : tag.Steps == 0) && tag.Icons.Length > 0 && !tag.Icons.Intersect(paid).Any());
        return unpaid.Icons is null ? null : $"{Control} shows {unpaid.Amount} {string.Join(" or ", unpaid.Icons)} too";
    }

    string? Refute(Tag[] tags, int paid)
    {
        string[] right = [$"{paid}", UIServices.ConvertCurrency(paid, true), UIServices.ConvertCurrency(paid, false)];
        return Array.Exists(tags, tag => right.Contains(tag.Amount)) ? null : $"{Control} shows {string.Join(" or ", tags.Select(static tag => tag.Amount))}";
    }

    /// <summary>Icons have variants of their own in some places, such as "plain/cash".</summary>
    public static string NameOf(string icon) => icon[(icon.LastIndexOf('/') + 1)..];

    /// <summary>The hand of a lesson lies over the control that it means.</summary>
    static Component? FindControl(Device device, Vector2 place)
    {
        var hits = new List<UIRect>();
        device.World.UI.FindAll(UITree.FromScreen(place), hits);
        return hits.Find(static hit => hit.Object.GetAbove<GuidingStep>() is null)?.Object.GetAbove<IPointerClick>() as Component;
    }

    static HashSet<string> AllIcons(Device device)
    {
        var icons = device.Get<ResourceIconSO>();
        return [.. Past.Amounts.SelectMany(type => Enumerable.Range(0, MostKinds).Select(id => icons.GetResourceIcon(type, id)))
            .OfType<string>().Select(NameOf)];
    }

    static Transform CommonNode(Transform text, List<Transform> around)
    {
        var node = text;
        while (!around.Contains(node)) node = node.Parent!;
        return node;
    }

    static string[] IconsOf(TextWidget text, string written, HashSet<string> known)
    {
        var sheet = text.Look.Sprites?.Icons ?? [];
        string[] within = [.. Sprite.Matches(written).Select(static match => int.Parse(match.Groups[1].Value))
            .Where(number => number < sheet.Length).Select(number => NameOf(sheet[number])).Where(known.Contains)];
        if (within.Length > 0) return within;
        var node = text.Transform;
        for (int i = 0; i <= MostFrames && node is not null; i++, node = node.Parent)
        {
            string[] beside = [.. node.Object.GetAllBelow<Image>().Select(static image => image.Icon)
                .Concat(node.Object.GetAllBelow<Button>().Select(static button => button.Icon)).OfType<string>().Select(NameOf).Where(known.Contains)];
            if (beside.Length > 0) return beside;
        }
        return [];
    }

    [GeneratedRegex("<sprite=([0-9]+)>")]
    private static partial Regex Sprite { get; }

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Markup { get; }

    /// <summary>What stands behind an x or a plus is what the player gets.</summary>
    [GeneratedRegex("(?<![x+0-9.,])[0-9][0-9.,]*[kMB]?")]
    private static partial Regex Number { get; }
}
