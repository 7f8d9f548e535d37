/*
 * Swaps how the squad drives by trigger contact: on entering, PlayerMovement is handed the inner
 * move type through EnterGround, on leaving the outer one through LeaveGround, and contacts that
 * are not the squad change nothing.
 */
namespace Drellix.Game.Battle.Squad;

/// <summary>Ground on which the squad drives otherwise, such as ice.</summary>
public sealed class AreaOfPlayerMovementChange : Component
{
    [Setting("Beside it.")] PlayerMove _outAreaMoveType;
    [Setting("On it.")] PlayerMove _inAreaMoveType = PlayerMove.Slippery;
    [Inject] readonly DrellixPlayer _player;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.IsSquad()) _player.Get<PlayerMovement>()!.EnterGround(_inAreaMoveType);
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.IsSquad()) _player.Get<PlayerMovement>()!.LeaveGround(_outAreaMoveType);
    }
}
