namespace Drellix.Game.Battle.Bosses;

/// <summary>Has several times of moving, from which content chooses.</summary>
public interface IMoveTimeChoice
{
    void SetTime(int index);
}
