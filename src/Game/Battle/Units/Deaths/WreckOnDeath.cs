namespace Drellix.Game.Battle.Units;

/// <summary>Puts what is left of a machine in the place of its body when it dies.</summary>
public sealed class WreckOnDeath : Component
{
    [Setting("The whole body.")] SceneObject _body;
    [Setting("What is left of it.")] SceneObject _wreck;

    protected override void OnCreated()
    {
        ListenWhileOn<EnemyHealthChangeSignal>(OnHealthChange);
        // It may come to lie on the squad, which one has to see.
        foreach (var look in _wreck.GetAllBelow<Mesh>(withInactive: true)) look.Opens = true;
    }

    protected override void OnEnabled() => Show(isWhole: true);

    void OnHealthChange(EnemyHealthChangeSignal signal)
    {
        if (signal.currentHealth <= 0) Show(isWhole: false);
    }

    void Show(bool isWhole)
    {
        _body.SetActive(isWhole);
        _wreck.SetActive(!isWhole);
    }
}
