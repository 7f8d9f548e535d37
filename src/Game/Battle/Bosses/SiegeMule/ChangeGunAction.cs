namespace Drellix.Game.Battle.Bosses;

/// <summary>Throws a gun off and gets the next one ready.</summary>
public sealed class ChangeGunAction : ANormalAction
{
    /// <summary>The gait that goes with it.</summary>
    const int Changing = 5;
    /// <summary>World units from the gun's place to where it bursts.</summary>
    const float Above = 1.9f;
    static readonly int _move = Animator.IdOf("Move"), _changeGun = Animator.IdOf("ChangeGun");

    [Setting("Seconds.")] float _timeChange = 1.5f;
    [Setting] Animator _animator;
    [Setting("It is gone from now on.")] SceneObject _oldGun;
    [Setting("Where the gun was.", PlaysOnce = true)] SceneObject? _explodeEffect;
    [Setting("Size of the effect.")] float _scaleFactor = 1;
    [Setting("How it moves with the next gun; as before without.")] Motions? _newController;

    public override void Execute()
    {
        base.Execute();
        _oldGun.Hide();
        if (_newController is not null) _animator.Motions = _newController;
        _animator.SetTrigger(_changeGun);
        _animator.SetNumber(_move, Changing);
        var place = _oldGun.Transform.Position - Vector3.UnitZ * Above;
        if (_explodeEffect is not null) PoolServices.SpawnEffect(_explodeEffect, place, GameServices.RotIdentity, _scaleFactor);
        AudioManager.Play2DSfx("vehicle_explode");
        After(_timeChange, End);
    }
}
