namespace Drellix.Game.Battle.Bosses;

/// <summary>One shot, once the trigger holds. It ends when it is told to.</summary>
public sealed class DroneOneTimeShoot : AShootingAction
{
    bool _hasShot;

    protected override bool IsStrict => true;

    public override void Execute()
    {
        _hasShot = false;
        base.Execute();
    }

    protected override bool MayBegin() => !_hasShot;

    protected override void Release()
    {
        _hasShot = true;
        base.Release();
    }

    /// <summary>Its strategy turns it.</summary>
    protected override void Turn()
    {
    }
}
