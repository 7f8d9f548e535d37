namespace Drellix.Game.Battle.Actions;

/// <summary>Notices the player and turns hostile, then leaves the fight to the rest of the script.</summary>
[Coming, Partner]
public sealed class DetectAggroAction : AConditionalAction
{
    /// <summary>The senses of one physics step, for those who move the unit themselves.</summary>
    public void LookForPlayer()
    {
    }

    /// <summary>Goes to its end at once, for units that come in groups.</summary>
    public void SetupForGroup()
    {
    }

    public void SetupVisualAlert()
    {
    }
}
