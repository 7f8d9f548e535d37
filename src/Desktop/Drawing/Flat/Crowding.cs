using System.Runtime.CompilerServices;

namespace Drellix.Desktop.Drawing.Flat;

/// <summary>What gives way where so much lies one over the other that nobody could tell it apart.</summary>
public sealed class Crowding
{
    const string Puff = "fx/puff", Flash = "fx/star", Blast = "blast/star";

    /// <summary>Further shots have no light around them, which would only blur a dense rain.</summary>
    const int MostLights = 100;

    /// <summary>Burnt spots that are drawn; the oldest of them shrink.</summary>
    const int MostBurns = 16, ShrinkingBurns = 8;

    /// <summary>
    /// Distance of two burnt spots, as a share of both radii, from which on one gives way to the other, and where it is gone. So they
    /// never add up to a dark one.
    /// </summary>
    const float Touching = 0.85f, Covered = 0.6f;

    /// <summary>Below this share of an older spot's size a newer one is lost in it.</summary>
    const float Small = 0.6f;

    /// <summary>Puffs of smoke and fire from which on each effect shows fewer, down to a third of them.</summary>
    const int MostPuffs = 200;

    /// <summary>Flying particles of all kinds from which on each effect shows fewer, and where a fifth of them is left. No usual battle gets there.</summary>
    const int Crowded = 400, Packed = 900;

    /// <summary>
    /// World units from the middle of what is kept in sight that a cloud leaves clear, and what is left of one right over it: several
    /// of them lie one over the other.
    /// </summary>
    const float Clear = 1, Thinnest = 0.1f;

    /// <summary>Effects of a single particle take turns by these numbers.</summary>
    const int Turns = 64;

    /// <summary>Oldest first.</summary>
    readonly List<Particles> _burns = [];
    int _lights;
    float _share, _puffShare;
    View _view;
    Vector3? _kept;

    public void Begin(in Frame frame)
    {
        var scenery = frame.Scenery;
        _view = frame.View;
        _kept = null;
        foreach (var kept in scenery.Kept.Items)
            if (kept is { IsInView: true }) _kept ??= kept.Transform.Position + kept.Behind;
        _lights = 0;
        _burns.Clear();
        int puffs = 0, all = 0;
        foreach (var effect in scenery.Particles.Items)
        {
            if (effect is not { IsInView: true }) continue;
            if (IsBurn(effect)) _burns.Add(effect);
            if (effect.Look == Puff) puffs += effect.Flying.Length;
            if (GivesWay(effect)) all += effect.Flying.Length;
        }
        _share = float.Lerp(1, 0.2f, Math.Clamp((float)(all - Crowded) / (Packed - Crowded), 0, 1));
        _puffShare = MathF.Min(_share, Math.Clamp((float)MostPuffs / Math.Max(puffs, 1), 0.34f, 1));
    }

    public bool HasLight() => _lights++ < MostLights;

    /// <summary>How large an effect appears, as a share of its size: a burnt spot that gives way shrinks, for a pale one would look like a sticker.</summary>
    public float ShareOf(Particles effect)
    {
        if (!IsBurn(effect)) return 1;
        int age = _burns.Count - _burns.IndexOf(effect);
        float share = Math.Clamp((float)(MostBurns + 1 - age) / ShrinkingBurns, 0, 1);
        for (int i = Math.Max(0, _burns.Count - MostBurns); i < _burns.Count && share > 0; i++)
        {
            var other = _burns[i];
            bool isNewer = i > _burns.Count - age;
            var (older, newer) = isNewer ? (effect, other) : (other, effect);
            bool isLost = newer.Size.High < older.Size.High * Small;
            if (other != effect && isNewer != isLost) share = MathF.Min(share, FreeShare(effect.Flying[0], other.Flying[0]));
        }
        return share;
    }

    /// <summary>Smoke and fire of a blast, which would hide what must be kept in sight.</summary>
    public bool IsThinned(Particles effect) => _kept is not null && !effect.Flat && GivesWay(effect) && effect.Look is Puff or Flash or Blast;

    /// <summary>How strong a thinned particle appears at its place.</summary>
    public float StrengthAt(Vector3 place, float size)
    {
        var way = place - _kept!.Value;
        float aside = new Vector2(Vector3.Dot(way, _view.Right), Vector3.Dot(way, _view.Up)).Length();
        return Math.Clamp(aside / (Clear + size / 2), Thinnest, 1);
    }

    public ReadOnlySpan<Particle> ShownOf(Particles effect)
    {
        var flying = effect.Flying;
        if (effect.Look == Puff) return flying[..(int)MathF.Ceiling(flying.Length * _puffShare)];
        if (_share == 1 || !GivesWay(effect)) return flying;
        float turn = RuntimeHelpers.GetHashCode(effect) % Turns / (float)Turns;
        return flying[..(int)(flying.Length * _share + turn)];
    }

    static float FreeShare(in Particle burn, in Particle other)
    {
        float apart = Vector3.Distance(burn.Place, other.Place) * 2 / (burn.Size + other.Size);
        return Math.Clamp((apart - Covered) / (Touching - Covered), 0, 1);
    }

    /// <summary>What goes on for long tells something, and so does a mark.</summary>
    static bool GivesWay(Particles effect) =>
        effect is { Loop: false, Body: null, SortingLayer: not SortingLayer.Indicator } && !IsBurn(effect);

    public static bool IsBurn(Particles effect) => effect.Look == "fx/scorch" && effect.Flying.Length > 0;
}
