namespace Drellix.Engine.Rendering.Flat;

/// <summary>Flat things are drawn without depth, after all models: by layer, then by order, then by age.</summary>
public enum SortingLayer { Ground, Danger, Default, Shots, Indicator }

/// <summary>A look made of flat pictures.</summary>
public abstract class FlatVisual : Visual
{
    [Setting("Ground lies below all models, and so does Danger, which shimmers through walls; the others lie above: effects, shots, marks of the game.")]
    public SortingLayer SortingLayer { get; set; } = SortingLayer.Default;

    [Setting("Within the layer; higher ones lie on top.")] public int Order { get; set; }

    [Setting("A picture's colours are multiplied by it; parts above 1 glow.")] public Colour Colour { get; set; } = Colour.White;
}
