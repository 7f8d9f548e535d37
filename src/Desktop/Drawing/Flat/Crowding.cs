namespace Drellix.Desktop.Drawing.Flat;

/// <summary>What gives way where so much lies one over the other that nobody could tell it apart.</summary>
sealed class Crowding
{
    const string Puff = "fx/puff";

    /// <summary>Further shots have no light around them, which would only blur a dense rain.</summary>
    const int MostLights = 100;

    /// <summary>Burnt spots that are drawn; the oldest of them fade.</summary>
    const int MostBurns = 16, FadingBurns = 8;

    /// <summary>Puffs of smoke and fire from which on each effect shows fewer, down to a third of them.</summary>
    const int MostPuffs = 200;

    int _lights, _burns, _puffs;

    public void Begin(Scenery scenery)
    {
        (_lights, _burns, _puffs) = (0, 0, 0);
        foreach (var effect in scenery.Particles.Items)
        {
            if (effect is not { IsInView: true }) continue;
            if (IsBurn(effect)) _burns++;
            if (effect.Look == Puff) _puffs += effect.Flying.Length;
        }
    }

    public bool HasLight() => _lights++ < MostLights;

    /// <summary>How strong an effect appears; they come oldest first.</summary>
    public float StrengthOf(Particles effect) => IsBurn(effect) ? Math.Clamp((float)(MostBurns - --_burns) / FadingBurns, 0, 1) : 1;

    public ReadOnlySpan<Particle> ShownOf(Particles effect)
    {
        var flying = effect.Flying;
        if (_puffs <= MostPuffs || effect.Look != Puff) return flying;
        return flying[..(int)MathF.Ceiling(flying.Length * MathF.Max(0.34f, (float)MostPuffs / _puffs))];
    }

    static bool IsBurn(Particles effect) => effect.Look == "fx/scorch" && effect.Flying.Length > 0;
}
