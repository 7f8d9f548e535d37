using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Level;

/// <summary>A freed prisoner on foot. Outside his prison he waits for the squad to take him along.</summary>
public sealed class Prisoner : Component
{
    /// <summary>Seconds of his way out of the prison.</summary>
    const float WayOut = 0.65f;

    /// <summary>Seconds that he waits before he speaks: meanwhile one reads who rides along.</summary>
    const float Patience = 1.4f;

    static readonly int _help = Animator.IdOf("help");

    [Setting("Of the figure, which turns to where it runs.")] Animator _animator;
    [Setting("Shown over him while he waits.")] SceneObject _helpBubble;

    int _fromPrisonID;

    public bool FromPrison { get; private set; }

    public void MoveOutFromPrison(int idPrison, Vector3 destination)
    {
        _fromPrisonID = idPrison;
        MoveToPosition(destination, WayOut, WaitForHelp);
    }

    /// <param name="duration">Seconds.</param>
    public void MoveToPosition(Vector3 position, float duration, Action onComplete)
    {
        _animator.SetNumber(_help, 0);
        Heading.SnapTo(_animator.Transform, position);
        Transform.MoveTo(position, duration).WithEase(Ease.Linear).OnComplete(onComplete);
    }

    /// <summary>He waves.</summary>
    public void AsMovedOut() => _animator.SetNumber(_help, 1);

    public void DeSpawn()
    {
        Transform.KillTweens();
        PoolServices.DeSpawnObject(Object, destroyIfNotPooled: true);
    }

    protected override void OnEnabled()
    {
        FromPrison = false;
        _helpBubble.Hide();
    }

    protected override void OnTriggerEnter(Contact contact) => TakeAlong(contact);

    /// <summary>The squad may stand where he comes out.</summary>
    protected override void OnTriggerStay(Contact contact) => TakeAlong(contact);

    void TakeAlong(in Contact contact)
    {
        if (!FromPrison || !contact.Other.IsSquad()) return;
        LevelManager.Instance.RescuePOW(_fromPrisonID, Transform.Position);
        if (UITextDamageManager.Exists) UITextDamageManager.Instance.ShowText(ScriptLocalization.pow_on_board, Transform.Position, DamageType.RescuePrisoner);
        AudioManager.Play2DSfx("pow_rescue");
        DeSpawn();
    }

    void WaitForHelp()
    {
        FromPrison = true;
        AsMovedOut();
        Later(Wait.Seconds(Patience), _helpBubble.Show);
    }
}
