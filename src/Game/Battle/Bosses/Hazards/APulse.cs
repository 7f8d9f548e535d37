namespace Drellix.Game.Battle.Bosses;

/// <summary>A pulse that grows over the ground. An heir says what it does to a squad that it reaches.</summary>
public abstract class APulse : Component
{
    [Setting("Where it starts.", Required = true)] Transform _boss;
    [Setting("Effect where the pulse starts.", PlaysOnce = true)] SceneObject? _particleEMP;
    [Setting("World units a second by which it reaches further.")] float _empSpeed = 5;
    [Setting("Seconds.")] float _totalTime = 2;

    float _time;

    /// <summary>All that is seen of it is made for a reach of one world unit.</summary>
    public void Explode()
    {
        _time = 0;
        Transform.Position = _boss.Position.WithZ(0);
        Grow();
        Object.Show();
        if (_particleEMP is not null) PoolServices.SpawnEffect(_particleEMP, Transform.Position);
        AudioManager.Play2DSfx("boss_15_emp");
        World.Shakes.Short3D(0.2f, 20, 4);
    }

    protected abstract void OnReached();

    protected override void OnStep()
    {
        if (_time >= _totalTime) Object.Hide();
        else Grow();
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.IsSquad()) OnReached();
    }

    void Grow()
    {
        _time += GameTime.StepLength;
        Transform.LocalScale = new Vector3(_time * _empSpeed);
    }
}
