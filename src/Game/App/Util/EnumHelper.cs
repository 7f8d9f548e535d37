/*
 * Turns enum members into readable text by reflection and passes the counting of members on to
 * GameServices.
 */
using System.ComponentModel;
using System.Reflection;

namespace Drellix.Game.App.Util;

public static class EnumHelper
{
    /// <summary>What the member's <see cref="DescriptionAttribute"/> says, else its name.</summary>
    public static string GetDescription<T>(this T enumValue) where T : struct, Enum
    {
        string name = enumValue.ToString();
        // A number without a declared member has no field of that name, so its digits come back.
        return typeof(T).GetField(name)?.GetCustomAttribute<DescriptionAttribute>()?.Description ?? name;
    }

    public static int GetNumberItems<T>() where T : struct, Enum => GameServices.GetEnumCount<T>();
}
