namespace Drellix.Rascal.Mischief;

/// <summary>Skill, repair and the other vehicles, by their keys and faster than they are ready.</summary>
sealed class UseSkillsAndSwap : AMischief
{
    static readonly Key[] _keys = [Key.Space, Key.Q, Key.D1, Key.D2, Key.D3];

    public override int Share => 40;

    public override bool IsPossible(Career career) => career.Device.IsInBattle;

    public override string Do(Career career, Random chance)
    {
        var pressed = new List<Key>();
        for (int i = chance.Next(1, 5); i > 0 && career.Device.IsOn; i--)
        {
            var key = _keys[chance.Next(_keys.Length)];
            pressed.Add(key);
            career.Device.Fingers.Tap(key);
            career.Device.Frames(chance.Next(0, 40));
        }
        return string.Join(' ', pressed);
    }
}
