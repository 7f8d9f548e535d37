/*
 * Swaps a part for its wreck with an optional effect and a sound, all at once, when Explode is
 * called; BossFragmentSequenceExplosion does so for its parts in turn.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>A part that bursts, and lies there as a wreck.</summary>
public sealed class FragmentExplosion : Component
{
    [Setting("The part as it fought.")] SceneObject _baseModel;
    [Setting("Its wreck, which is hidden until then.")] SceneObject _deathModel;
    [Setting] SceneObject? _explosionEffect;
    [Setting(Names = "Sound", Required = true)] string _explodeSoundName = "";

    public void Explode()
    {
        _baseModel.Hide();
        _deathModel.Show();
        _explosionEffect?.Show();
        AudioManager.Play2DSfx(_explodeSoundName);
    }
}
