namespace Drellix.Game.Battle.Projectiles;

/// <summary>What the squad's shots sound like on the walls of a place. Most are of stone; a place of another kind brings its own.</summary>
public sealed class WallSound : Singleton<WallSound>
{
    [Setting(Names = "Sound")] string _sound = "hit_stone";

    public void Play(Vector3 place) => AudioManager.Play3DSfxAtPosition(_sound, place);
}
