/*
 * Runs the content check over small faulty contents and compares the faults with their files,
 * lines and order. Some contents are given as text and others are written to a folder, which the
 * tests with tables and long lines use. The same registry of classes also feeds the tests that
 * describe a class with its settings.
 */
using Drellix.Engine.Content.Checking;
using Drellix.Engine.Tests.Storage;

namespace Drellix.Engine.Tests.Content;

public class ContentCheckTests
{
    /// <summary>
    /// Holds the engine's classes and those of the tests, so that Gun, Holder or Foe can stand in
    /// the contents below.
    /// </summary>
    static readonly ClassRegistry _classes = new(typeof(World).Assembly, typeof(ContentTest).Assembly);

    public sealed class Blast : Component
    {
        [Setting(PlaysOnce = true)] SceneObject? _smoke;
    }

    /// <summary>
    /// No test hands this over: the check reaches it through the classes and asks it for names that
    /// must exist. It therefore adds to every run here, which is why other tests keep to the faults
    /// of their own files.
    /// </summary>
    sealed class TableNames : INameSource
    {
        public IEnumerable<ExpectedName> Names(string? folder) =>
            [new("Template", "Owed", "Enemy.csv"), new("Template", "Boss9", "Enemy.csv"), new("Term", "play", "Code")];
    }

    [Fact]
    public void Every_fault_is_listed_with_its_place()
    {
        var index = ContentIndex.Of(
            ("a.xml",
                "<Content>\n<Template name='Open' params='x'><Gun rounds='{x}'/></Template>\n"
                + "<Template name='A' is='Open' x='many'/>\n<Template name='A'/>\n<Nothing/>\n<Template name='D' params='count=1'/></Content>"),
            ("b.xml", "<Template name='B'>\n<Holder target='Owed'/>\n<Holder target='Unowed'/></Template>"),
            ("broken.xml", "<Template name='C'>\n<Gun></Template>"),
            ("texts/en/a.txt", "play = Play {0}\nmail = Mail"),
            ("texts/de/a.txt", "play = Los\n"),
            ("to-make/a.txt", "Template Owed # a comment\nTemplate B\n"));
        var faults = ContentCheck.Run(index, _classes);
        Assert.Equal("""
            Enemy.csv:0: there is no Template "Boss9", and to-make does not list it.
            a.xml:2: "many" is no whole number. (copy of Open at a.xml:3)
            a.xml:4: "A" exists already, at a.xml:3.
            a.xml:5: there is no class Nothing.
            a.xml:6: no parameter can be called count, which each element has already.
            b.xml:3: there is no template "Unowed".
            broken.xml:2: The 'Gun' start tag on line 2 position 2 does not match the end tag of 'Template'. Line 2, position 8.
            texts/de:0: 1 terms have no text, such as mail.
            texts/de:0: play must hold the values {0} of the English text.
            to-make/a.txt:2: Template B exists: take it off the list.
            """, string.Join("\n", faults));
    }

    public sealed class Foe : Component
    {
        /// <summary>
        /// A key is good when either table has it.
        /// </summary>
        [Setting(RowOf = "Foes, Chiefs")] int _id;
    }

    [Fact]
    public void A_key_without_a_row_is_named_with_its_line()
    {
        using var folder = new TestFolder();
        Directory.CreateDirectory(folder["tables"]);
        // A row with an empty ID continues the one above and is no key of its own.
        File.WriteAllText(folder["tables/Foes.csv"], "ID,Name\n1,Rifleman\n,a second line\n2,Gunner\n");
        File.WriteAllText(folder["tables/Chiefs.csv"], "ID,Name\n100,Anvil\n");
        File.WriteAllText(folder["a.xml"], """
            <Content>
            <Template name='Soldier' params='id'><Foe id='{id}'/></Template>
            <Template name='Gunner' is='Soldier' id='2'/> <Template name='Anvil' is='Soldier' id='100'/>
            <Template name='Ghost' is='Soldier' id='3'/>
            </Content>
            """);
        var faults = ContentCheck.Run(ContentIndex.Read(folder.Path), _classes);
        var here = faults.Where(static fault => fault.File == "a.xml");
        // Key 2 is in Foes and 100 in Chiefs, so 3 alone is left. Soldier itself has no id yet and
        // is not blamed for that.
        Assert.Equal("a.xml:2: there is no row 3 in Foes or Chiefs. (copy of Soldier at a.xml:4)", string.Join("\n", here));
    }

    [Fact]
    public void A_line_that_is_too_long_is_named()
    {
        using var folder = new TestFolder();
        File.WriteAllText(folder["a.xml"], $"<Content>\n{new string(' ', LineWrap.Longest)}\n{new string(' ', LineWrap.Longest + 1)}\n</Content>");
        var fault = Assert.Single(ContentCheck.Run(ContentIndex.Read(folder.Path), _classes), static fault => fault.File == "a.xml");
        Assert.Equal(3, fault.Line);
    }

    [Fact]
    public void A_class_is_described_with_its_settings()
    {
        // Class names are found whatever their case. A setting is shown without the prefix of its
        // field, with its type, its starting value and its text if it has one.
        Assert.Equal("""
            HeavyGun is a Gun
              rounds  whole number  1  Rounds in one burst.
              speed   number        2

            """, ClassDescription.Of("heavygun", _classes));
        // For an interface the classes that fulfil it are listed, with their settings in brackets.
        Assert.Equal("""
            IRule is one of these:
              AfterTime   [time]
              NearEngine  [engine]
              WhenHit     [hits]

            """, ClassDescription.Of("irule", _classes));
        Assert.Equal("""
            Siren
              ease   Easing  OutBack
              onEnd  Calls   -
              rule   IRule   new AfterTime

            """, ClassDescription.Of("Siren", _classes));
        Assert.Null(ClassDescription.Of("Nobody", _classes));
    }

    [Fact]
    public void What_would_be_lost_or_endless_is_named()
    {
        // So many levels could exhaust the stack of a check that went down all of them; it has to
        // give up after 100.
        string nested = string.Concat(Enumerable.Repeat("<Object>", 20000)) + string.Concat(Enumerable.Repeat("</Object>", 20000));
        var index = ContentIndex.Of(
            ("a.xml",
                "<Content>\n<Template name='A'>lost<Gun/></Template>\n<Template name='B'>"
                + "<Object is='C'/></Template>\n<Template name='C'><Object is='B'/></Template></Content>"),
            ("deep.xml", $"<Template name='D'>{nested}</Template>"),
            ("icon.xml", "<Icon name='i'>\n<Shape d='M0 0 L5'/></Icon>"),
            ("smoke.xml",
                "<Content><Template name='Puff'><Particles/></Template><Template name='Fire'><Particles loop='true'/></Template>\n"
                + "<Template name='E'><Blast smoke='Puff'/></Template>\n<Template name='F'><Blast smoke='Fire'/></Template></Content>"),
            ("theme.xml", "<Content><Theme name='a' colours='ink=000000'/>\n<Theme name='b' colours='ink=ffffff'/></Content>"));
        // B and C copy each other, so each is reported with the way that leads back to it. Puff
        // ends and is accepted for a setting that plays once, while Fire loops and is not. The
        // colour clashes across two themes.
        Assert.Equal("""
            a.xml:2: "lost" stands loose between the elements of Template.
            a.xml:3: "C" copies itself. (copy of B at a.xml:4, copy of C at a.xml:3)
            a.xml:4: "B" copies itself. (copy of C at a.xml:3, copy of B at a.xml:4)
            deep.xml:1: more than 100 elements stand in each other.
            icon.xml:2: Shape: the path breaks at "L5": L takes 2 numbers.
            smoke.xml:3: Blast: smoke is "Fire", which never ends.
            theme.xml:2: the colour ink has another value already.
            """, string.Join("\n", ContentCheck.Run(index, _classes).Where(fault => fault.File.EndsWith(".xml"))));
    }
}
