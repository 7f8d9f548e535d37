namespace Drellix.Engine.Tweens;

/// <summary>Tweens of what things in the world look like.</summary>
public static class VisualTweens
{
    static readonly TweenProperty<Visual, Colour> _colour = new(visual => visual.Material.Colour, (visual, value) => visual.Material.Colour = value);

    public static TweenRun ColourTo(this Visual visual, Colour to, float seconds) => visual.World.Tweens.To(visual, _colour, to, seconds);

    /// <summary>Changes a value of the material by its name, such as "_DissolveAmount".</summary>
    public static TweenRun ValueTo(this Visual visual, string name, float to, float seconds) =>
        visual.World.Tweens.To(visual, () => visual.Material.Get(name), value => visual.Material.Set(name, value), to, seconds);
}
