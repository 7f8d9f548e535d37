namespace Drellix.Game.App.Screens.Lists;

/// <summary>What one cell of a list shows. Lists may mix kinds: the name of the kind chooses the template of the cell.</summary>
public abstract class Data
{
    /// <summary>The class's own name, unless a kind shares the cells of another one.</summary>
    public virtual string TypeData => GetType().Name;
}
