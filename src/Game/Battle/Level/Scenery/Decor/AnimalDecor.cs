namespace Drellix.Game.Battle.Level;

/// <summary>An animal with a script of its own. Nothing hits it.</summary>
public sealed class AnimalDecor : Component
{
    [Setting] ActsControl _acts;

    protected override void OnStarted()
    {
        _acts.Init();
        _acts.Begin();
    }
}
