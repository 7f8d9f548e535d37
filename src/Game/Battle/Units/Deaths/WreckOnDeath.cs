namespace Drellix.Game.Battle.Units;

/// <summary>Puts what is left of a machine in the place of its body when it dies.</summary>
public sealed class WreckOnDeath : Component
{
    [Setting("The whole body.")] SceneObject _body;
    [Setting("What is left of it.")] SceneObject _wreck;

    protected override void OnCreated() => ListenWhileOn<EnemyHealthChangeSignal>(OnHealthChange);

    protected override void OnEnabled() => Show(isWhole: true);

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        if (signal.currentHealth > 0) return;
        Show(isWhole: false);
        // It may come to lie on the squad, which one has to see. What it looks like is only there once it was shown.
        foreach (var look in _wreck.GetAllBelow<Mesh>()) look.Opens = true;
    }

    void Show(bool isWhole)
    {
        _body.SetActive(isWhole);
        _wreck.SetActive(!isWhole);
    }
}
