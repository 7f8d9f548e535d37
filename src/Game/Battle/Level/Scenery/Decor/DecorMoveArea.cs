namespace Drellix.Game.Battle.Level;

/// <summary>Where an animal wanders. The battle takes no notice of it.</summary>
public sealed class DecorMoveArea : MoveArea
{
    protected override RandomSource Source => World.LooksRandom;
}
