/*
 * Directs the passage from the gate to the fight as one routine, begun when the level reaches
 * FacingBoss. FaceBoss rolls the squad on, opens the hidden area, places the squad at the entrance
 * or lets it drive in, and sets StartedBossFight after WaitingTime. The drive, the drones, a
 * gliding camera and the pause all use that one time, so a change to it shifts them together.
 * OnStarted has to find the camera and hide the area before any of this, and on victory the camera
 * turns to the boss or its marker.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Bosses;

/// <summary>Takes the squad from the gate into the area of a boss and begins the fight there. It stands beside the area, which sleeps until then.</summary>
public sealed class BossLevelManager : Component
{
    /// <summary>From the squad to its drones in world units: to both sides in turn, behind it, above the ground.</summary>
    const float DroneSide = 4, DroneBehind = 2, DroneHeight = 3;

    [Setting("The boss. None for one that its starter announces.")] SceneObject? _boss;
    [Setting("The boss's starter announces it to the level.")] bool _addBossManual;
    [Setting("The picture stays inside it during the fight.")] BoxCollider _boxRestrict;
    [Setting("Where the squad stands as the fight begins.")] Transform _playerEntrancePosition;
    [Setting("Where the squad drives in from.")] Transform _playerStartMovePosition;
    [Setting("The picture looks there after a victory; at the boss without one.")] Transform? _bossMoveTransform;
    [Setting("The squad appears at the entrance and does not drive in.")] bool _teleportPlayer;
    [Setting("At the entrance, when it appears there.", PlaysOnce = true)] SceneObject? _teleportEffect;
    [Setting("The camera glides into the area; else it cuts.")] bool _transition;
    [Setting("World units a second.")] float _playerSpeed = 8;
    [Setting("World units that the squad rolls on behind the gate.")] float _autoMoveRange = 4;
    [Setting("Seconds from the entrance to the fight, for a squad that appears there.")] float _waitingTime;
    [Setting("From the playlist \"BGM\".", Names = "Music")] string _clip = "Boss_Facing";
    [Setting("All that belongs to the fight.")] SceneObject _bossArea;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly DrellixPlayer _player;
    [Inject] readonly Joystick _joystick;

    CameraFollow _camera;

    /// <summary>A squad that drives in stands for a second before the fight.</summary>
    float WaitingTime => _teleportPlayer ? _waitingTime : (Entrance.Y - _playerStartMovePosition.Position.Y) / _playerSpeed + 1;

    Vector3 Entrance => _playerEntrancePosition.Position;

    /// <summary>The level lists its units a frame later, and must not find the boss.</summary>
    protected override void OnStarted()
    {
        _camera = World.Scenes.FindFirst<CameraFollow>()!;
        _bossMoveTransform ??= _boss?.Transform;
        _bossArea.Hide();
        _boss?.Hide();
        _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);
    }

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.FacingBoss) StartRoutine(FaceBoss());
        else if (signal.State == LevelState.Victory && _bossMoveTransform.IsAlive()) _camera.SetTarget(_bossMoveTransform);
    }

    IEnumerator<Wait> FaceBoss()
    {
        // Lets go of the stick, as tweens move the squad from here on.
        _joystick.ForceReset();
        _player.Get<PlayerMovement>()!.Face(Vector2.UnitY);
        // Range over speed with a linear ease keeps an even pace: 4 units at 8 a second take half
        // a second.
        var rolling = _player.Transform.MoveTo(Axis.Y, _player.Transform.Position.Y + _autoMoveRange, _autoMoveRange / _playerSpeed).WithEase(Ease.Linear);
        yield return Wait.For(rolling);
        OpenArea();
        if (_teleportPlayer) Appear();
        else DriveIn();
        AudioManager.PlayPlaylistClip("BGM", _clip);
        yield return Wait.Seconds(WaitingTime);
        // Switches on again what Appear has switched off.
        _player.SetEnableEffects(true);
        // The level may have ended during the wait, and its result must not be overwritten.
        if (!LevelManager.Instance.IsOver) LevelManager.Instance.State = LevelState.StartedBossFight;
    }

    void OpenArea()
    {
        _bossArea.Show();
        // No machine may hide the squad over which it drives.
        foreach (var unit in _bossArea.GetAllBelow<BaseEnemy>(withInactive: true))
            foreach (var look in unit.Object.GetAllBelow<Mesh>(withInactive: true)) look.Opens = true;
        if (_boss is not null)
        {
            _boss.Show();
            // With _addBossManual the boss is only shown here, and its starter adds it to the
            // level.
            if (!_addBossManual) LevelManager.Instance.AddBoss(_boss);
        }
        // A glide lasts until the fight begins. A teleport effect rules it out, even with
        // _transition set.
        if (_transition && _teleportEffect is null) _camera.TransitionToNew(_boxRestrict, WaitingTime);
        else _camera.ResetToNew(_boxRestrict, Entrance);
    }

    void Appear()
    {
        _player.SetEnableEffects(false);
        // Has to come before the squad is moved, because the shift is measured from where it still
        // stands.
        BringEscorts(Entrance);
        _player.Transform.Position = Entrance;
        if (_teleportEffect is not null) PoolServices.SpawnEffect(_teleportEffect, Entrance);
    }

    void DriveIn()
    {
        var start = _playerStartMovePosition.Position;
        BringEscorts(start);
        _player.Transform.Position = start;
        // Lasts the whole WaitingTime, with the extra second in it: 16 units at a speed of 8 take
        // 3 seconds.
        _player.Transform.MoveTo(Axis.Y, Entrance.Y, WaitingTime);
        var drones = World.Scenes.FindAll<BaseDrone>();
        for (int i = 0; i < drones.Count; i++)
        {
            var drone = drones[i].Transform;
            // Drones 0, 2 and 4 start at the left and the odd ones at the right; those of one side
            // share one point. Negative Z lifts them above the ground.
            drone.Position = start + new Vector3(i % 2 == 0 ? -DroneSide : DroneSide, -DroneBehind, -DroneHeight);
            if (drone.ChildCount > 0) drone.Children[0].Rotation = GameServices.RotIdentity;
            // Ends as far behind the entrance as the drone began behind the squad, in the same
            // time, so it arrives with the squad.
            drone.MoveTo(Axis.Y, Entrance.Y - DroneBehind, WaitingTime);
        }
    }

    /// <summary>Escorts keep their places around the squad.</summary>
    void BringEscorts(Vector3 place)
    {
        // One shift for all: if the squad goes from (0, 50) to (0, 100), an escort at (3, 48) goes
        // to (3, 98).
        var way = place - _player.Transform.Position;
        foreach (var escort in World.Scenes.FindAll<MinionVehicle>()) escort.Transform.Position += way;
    }
}
