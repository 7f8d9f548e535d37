using System.Reflection;
using Drellix.Engine.Content.Checking;

namespace Drellix.Game.App.Localization;

/// <summary>Every text that code shows by name needs its term.</summary>
sealed class TermNames : INameSource
{
    public IEnumerable<ExpectedName> Names(string? folder) =>
        typeof(ScriptLocalization).GetProperties(BindingFlags.Static | BindingFlags.Public)
            .Select(term => new ExpectedName("Term", term.Name, nameof(ScriptLocalization)));
}
