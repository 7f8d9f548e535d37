namespace Drellix.Game.Battle.Level;

/// <summary>The way out of a level: who drives through has won.</summary>
[Coming]
public class LevelGate : Component
{
    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Object.Tag == "Player" && !LevelManager.Instance.IsOver) LevelManager.Instance.State = LevelState.Victory;
    }
}
