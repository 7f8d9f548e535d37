namespace Drellix.Game.DevTools.ProvingGround;

/// <summary>Something that shots can hurt.</summary>
public interface ITrialTarget
{
    void Hurt(int damage, Vector3 place);
}
