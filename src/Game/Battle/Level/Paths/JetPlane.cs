/*
 * The model is visible only between OnInit and OnEndMove, while the base class carries it along
 * the curve. Sound, vibration and shake wait for the end of the flight and then a delay, so they
 * come when the plane is already gone.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Passes faster than its sound: first it is seen, then it is heard and felt.</summary>
public sealed class JetPlane : ABezierMovement
{
    [Setting("What is seen.")] SceneObject _model;
    [Setting(Names = "Sound", Required = true)] string _endMoveSound = "";
    [Setting("Seconds by which the sound comes late.")] float _timeDelay = 0.3f;
    [Setting] float _volume = 1;
    [Setting("World units by which the picture shakes.")] float _strength = 0.15f;
    [Setting("Swings of the picture a second.")] float _freq = 15;
    [Setting("Swings of the picture.")] int _numBounce = 2;

    protected override void OnCreated() => _model.Hide();

    protected override void OnInit() => _model.Show();

    protected override void OnEndMove()
    {
        _model.Hide();
        Later(Wait.Seconds(_timeDelay), Boom);
    }

    void Boom()
    {
        AudioManager.Play2DSfx(_endMoveSound, volume: _volume);
        VibrationManager.VibrateLight();
        // By default 2 swings at 15 a second, about 0.13 seconds of shaking.
        World.Shakes.Short3D(_strength, _freq, _numBounce);
    }
}
