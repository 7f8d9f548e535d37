namespace Drellix.Game.UI.Shared;

/// <summary>Engines for the evolution of vehicles; all have one name.</summary>
public sealed class EvoEngineSO : ItemResourceSO
{
    public override string GetNameWithID(int id) => ScriptLocalization.evo_engine;
}
