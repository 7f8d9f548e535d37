using Drellix.Engine.Tweens;
using Drellix.Game.UI.Battle;

namespace Drellix.Game.Battle.Bosses;

/// <summary>Flies out of a wreck towards the squad. Where it lands, the player is given what it is.</summary>
public sealed class BossDroneItem : Component, IItem
{
    /// <summary>World units, and seconds.</summary>
    const float Way = 5, Height = 5, FlyTime = 1.5f, Rest = 0.5f;

    [Inject] readonly PlayerTransform _playerTransform;
    [Inject] readonly IScreenManager _screenManager;

    public void Drop()
    {
        var way = (_playerTransform.GetPosition - Transform.Position).WithZ(0).Normal();
        Object.Show();
        Transform.JumpTo(Transform.Position + way * Way, Height, 1, FlyTime, -Vector3.UnitZ).OnComplete(OnLanded);
    }

    /// <summary>Its window gives the prize.</summary>
    public void TakeEffect()
    {
    }

    void OnLanded() => Later(Wait.Seconds(Rest), () => _screenManager.OpenScreen<UIPopupPickupDronePresenter>());
}
