/*
 * Feeds small XML texts to a content library and compares what it makes with a short written form
 * of the tree. Use reads the text and gives the library, Make builds a template by name, Write
 * turns the made object into text and Faults holds the messages gathered on the way. The two
 * theories cover content that is right and content with a fault, most of it placed behind the
 * shared templates of Base. The facts after them cover follow-up faults, calls between objects,
 * scenes with maps, joined walls and letters with several looks.
 */
namespace Drellix.Engine.Tests.Content;

/// <summary>The rules of content trees: what is written on the left gives the tree on the right, or a fault.</summary>
public class TreeTests : ContentTest
{
    /// <summary>Two lines: the faults of what follows count from there.</summary>
    const string Base =
        """<Template name="Body" params="rounds=3, speed"><Gun rounds="{rounds}" speed="{speed}"/><Object name="Rig">"""
        + """<Object name="Tip"><HeavyGun as="Main"/></Object><Slot/></Object><Object name="Tail"/></Template>""" + "\n"
        + """<Template name="Shot"><Gun/></Template>""";

    [Theory]
    [InlineData("<Template name='A'><Gun rounds='5' SPEED='0.5'/><Object name='B' at='1 2' active='false'/></Template>", "A[Gun(5,0.5)]{B-@1,2}")]
    [InlineData("<Template name='A' is='Body' speed='7'/>", "A[Gun(3,7)]{Rig{Tip[HeavyGun(1,2)]} Tail}")]
    [InlineData("<Template name='A' is='Body' speed='7'><Gun speed='8'/><Plate/><Object name='New'/></Template>",
        "A[Gun(3,8) Plate(0/0)]{Rig{Tip[HeavyGun(1,2)] New} Tail}")]
    [InlineData("<Template name='A' is='Body' speed='7'><HeavyGun rounds='4'/></Template>", "A[HeavyGun(4,7)]{Rig{Tip[HeavyGun(1,2)]} Tail}")]
    [InlineData("<Template name='A' is='Body' speed='7'><Gun remove='true'/></Template>", "A{Rig{Tip[HeavyGun(1,2)]} Tail}")]
    [InlineData("<Template name='A'><Object name='B' is='Body' speed='1'><Change what='#Tail' remove='true'/>"
        + "<Change what='#Main' rounds='9'/><Change what='#Tip'><Plate/></Change></Object></Template>",
        "A{B[Gun(3,1)]{Rig{Tip[HeavyGun(9,2) Plate(0/0)]}}}")]
    [InlineData("<Template name='A'><Object name='P{i}' count='3' step='2 0' at='1 1'/><Plate count='2' step='0.5' size='3'/></Template>",
        "A[Plate(0/3) Plate(0.5/3)]{P0@1,1 P1@3,1 P2@5,1}")]
    [InlineData("<Template name='A'><Holder gun='#Tip' target='#C'/><Object name='C'><Object name='Tip'><Gun/></Object></Object></Template>",
        "A[Holder(gun=Tip:Gun(1,2) target=C)]{C{Tip[Gun(1,2)]}}")]
    [InlineData("<Template name='A'><Object name='L' is='Body' speed='1'/>"
        + "<Object name='R' is='Body' speed='1'/><Holder gun='#R/Tip' target='#root'/></Template>",
        "A[Holder(gun=Tip:HeavyGun(1,2) target=A)]{L[Gun(3,1)]{Rig{Tip[HeavyGun(1,2)]} Tail} R[Gun(3,1)]{Rig{Tip[HeavyGun(1,2)]} Tail}}")]
    [InlineData("<Template name='In' params='to'><Holder target='{to}'/><Object name='X'/></Template>"
        + "<Template name='A'><Object name='I' is='In' to='#X'/><Object name='X'><Gun/></Object></Template>",
        "A{I[Holder(target=X)]{X} X[Gun(1,2)]}")]
    [InlineData("<Template name='In' params='most, first={most}'><Gun rounds='{first}' speed='{most}'/></Template>"
        + "<Template name='A'><Object is='In' name='B' most='6'/><Object is='In' name='C' most='6' first='4'/></Template>",
        "A{B[Gun(6,6)] C[Gun(4,6)]}")]
    [InlineData("<Template name='A'><Holder/><Object name='gun'><Gun/></Object>"
        + "<Object name='barrels' count='2'><Gun/></Object><Object name='E'><Engine/></Object></Template>",
        "A[Holder(gun=gun:Gun(1,2) barrels=barrels+barrels engine=E)]{gun[Gun(1,2)] barrels[Gun(1,2)] barrels[Gun(1,2)] E[Engine]}")]
    [InlineData("<Template name='A'><Holder gun='none' rule='new AfterTime time=3' chances='1=0.5, 4=2' stock='Shot=20'/>"
        + "<Object name='gun'><Gun/></Object></Template>",
        "A[Holder(rule=after 3 chances=1:0.5+4:2 stock=Shot:20)]{gun[Gun(1,2)]}")]
    [InlineData("<Template name='A'><Holder><rules><AfterTime time='1'/><WhenHit hits='2'/></rules><loot>"
        + "<Item name='Coin' count='3' from='#this'/><Item name='Ore'/></loot></Holder></Template>",
        "A[Holder(rules=after 1+when hit 2 loot=Coin*3<A+Ore*0) when hit 2]")]
    [InlineData("<Template name='Z'><Holder><rules><AfterTime/></rules></Holder></Template>"
        + "<Template name='A' is='Z'><Holder><rules add='true'><WhenHit/></rules></Holder></Template>",
        "A[Holder(rules=after 0+when hit 0) when hit 0]")]
    [InlineData("<Template name='Z'><Holder><rules><WhenHit/></rules></Holder></Template>"
        + "<Template name='A' is='Z'><Holder><rules><AfterTime/></rules></Holder></Template>",
        "A[Holder(rules=after 0)]")]
    [InlineData("<Template name='Z'><Holder><rules><AfterTime/><WhenHit/></rules></Holder></Template><Template name='A' is='Z'><WhenHit hits='3'/></Template>",
        "A[Holder(rules=after 0+when hit 3) when hit 3]")]
    [InlineData("<Template name='A'><Holder gun='A'/><Gun rounds='6'/></Template>", "A[Holder(gun=A:Gun(6,2)) Gun(6,2)]")]
    [InlineData("<Template name='A'><Object name='B'><Holder rule='new NearEngine'/></Object><Engine/></Template>",
        "A[Engine]{B[Holder(rule=near A engine=A)]}")]
    [InlineData("<Template name='A'><Holder><loot><Item name='Old,\n      worn coin'/></loot></Holder></Template>", "A[Holder(loot=Old, worn coin*0)]")]
    public void Content_gives_a_tree(string xml, string expected)
    {
        var library = Use(Base + xml);
        var made = library.Make("A")!;
        // Faults come first, because a tree that differs is often only the result of a fault, and
        // the message tells more than the difference does.
        Assert.Equal("", Faults);
        // What a user of Body adds is matched with what the copy already has. A Gun with speed='8'
        // changes the copied one to Gun(3,8), a HeavyGun with rounds='4' takes its place and keeps
        // speed 7, and a new object goes where the Slot stands, so New ends up in Rig after Tip
        // and not beside Tail.
        Assert.Equal(expected, Write(made));
        // Making from a finished object must give the same tree as making from the template, with
        // its links, lists and switched-off children.
        Assert.Equal(expected, Write(library.Make(made)));
    }

    /// <summary>
    /// A case gives the text, a part of the fault to expect and the tree that is still made. Null
    /// for the tree means that only the fault is checked. The faulty setting or component is left
    /// out or keeps its own value, and its neighbours stay: rounds='many' still gives Gun(1,2), and
    /// an unknown Gunn leaves the Gun beside it.
    /// </summary>
    [Theory]
    [InlineData("<Template name='A'><Gunn/><Gun/></Template>", "test.xml:3: there is no class Gunn. Is Gun meant?", "A[Gun(1,2)]")]
    [InlineData("<Template name='A'><Gun round='3'/></Template>", "test.xml:3: Gun has no setting \"round\". Is rounds meant?", "A[Gun(1,2)]")]
    [InlineData("<Template name='A'><Gun rounds='many'/></Template>", "test.xml:3: \"many\" is no whole number.", "A[Gun(1,2)]")]
    [InlineData("<Theme name='T'><colours>flare=ff7a1f</colours></Theme><Template name='A'><Sprite colour='flar'/></Template>",
        "test.xml:3: \"flar\" is no colour. Is flare meant?", null)]
    [InlineData("<Template name='A' is='Body' speed='x'/>", "test.xml:1: \"x\" is no number. (copy of Body at test.xml:3)",
        "A[Gun(3,2)]{Rig{Tip[HeavyGun(1,2)]} Tail}")]
    [InlineData("<Template name='A'>\n<Object is='Nobody'/><Gun/></Template>", "test.xml:4: there is no template \"Nobody\".", "A[Gun(1,2)]")]
    [InlineData("<Template name='A'><Object is='Body'/><Gun/></Template>", "test.xml:3: \"Body\" needs a value for speed.", "A[Gun(1,2)]")]
    [InlineData("<Template name='A'><Holder target='#X'/><Object name='X'/><Object name='X'/></Template>",
        "test.xml:3: two things are called X and equally near; give them different names or a path.", "A[Holder()]{X X}")]
    [InlineData("<Template name='A'><Holder gun='#X'/><Object name='X'/></Template>", "test.xml:3: \"X\" has no Gun.", "A[Holder()]{X}")]
    [InlineData("<Template name='A'><Holder onEnd='#X.Fly'/><Object name='X'/></Template>", "test.xml:3: #X.Fly: there is no operation Fly.", "A[Holder()]{X}")]
    [InlineData("<Template name='A'><Holder onEnd='PlaySound bang'/></Template>", "test.xml:3: there is no Sound \"bang\".", "A[Holder()]")]
    [InlineData("<Template name='A'><Object is='A'/></Template>", "\"A\" copies itself.", null)]
    [InlineData("<Template name='A'><Patrol points='12'/></Template>", "test.xml:3: Patrol needs path.", "A[Patrol(9)]")]
    [InlineData("<Template name='A'><Holder target='#Doors'/><Object name='Door'/></Template>",
        "test.xml:3: #Doors is not in this template. Is Door meant?", "A[Holder()]{Door}")]
    [InlineData("<Template name='A'><Object is='Body' speed='1'><Change what='#Tial'/></Object></Template>",
        "test.xml:3: the copy holds no #Tial. Is Tail meant?", null)]
    [InlineData("<Template name='A'><Holder target='#Tip'/><Object name='R' is='Body' speed='1'/></Template>",
        "test.xml:3: #Tip stands in a copy: write #R/Tip.", null)]
    [InlineData("<Template name='A'><Gun as='X'/><Object name='B'><Object name='X'/></Object></Template>",
        "test.xml:3: as=\"X\" is also the name of an object", "A[Gun(1,2)]{B{X}}")]
    [InlineData("<Template name='A'><Lamp/></Template>", "test.xml:3: Lamp needs bulb.", "A[Lamp]")]
    [InlineData("<Template name='Z'><Holder><rules><WhenHit/><WhenHit/></rules></Holder></Template><Template name='A' is='Z'><WhenHit hits='3'/></Template>",
        "test.xml:3: the copied object has 2 components WhenHit; say which one with as.", null)]
    [InlineData("<Template name='A'>\n<Patrol points='1' path='#this'/></Template>", "test.xml:4: Patrol: a patrol has 2 points or more.", "A[Patrol(1)]")]
    public void A_fault_names_its_line_and_the_rest_stands(string xml, string fault, string? expected)
    {
        var library = Use(Base.Trim() + "\n" + xml);
        var made = library.Make("A");
        // Contains and not Equal, since one mistake may bring further faults and some cases give
        // only the start of the message.
        Assert.Contains(fault, Faults);
        if (expected is not null) Assert.Equal(expected, Write(made!));
    }

    [Fact]
    public void What_looks_at_an_incomplete_thing_tells_no_fault_of_its_own()
    {
        Use("<Template name='A'>\n<GunRack/>\n<RackGuard rack='#this'/></Template>").Make("A");
        // Equal is what makes this test work: a second message, caused by RackGuard looking at the
        // incomplete rack, would fail it.
        Assert.Equal("test.xml:2: GunRack needs Gun.", Faults);
    }

    /// <summary>
    /// The targets #Door and #Lamp must be found anew for each made object. If a call kept pointing
    /// at the template or at another copy, running it once would change the wrong tree.
    /// </summary>
    [Fact]
    public void Calls_reach_the_copy_and_not_its_template()
    {
        var library = Use("<Template name='A'><Holder onEnd='#Door.Hide; #Lamp.SetActive true'/>"
            + "<Object name='Door'/><Object name='Lamp' active='false'/></Template>");
        // Both copies are made before the call runs, so the second can show whether anything
        // leaked into it.
        var (first, second) = (library.Make("A")!, library.Make("A")!);
        first.Get<Holder>()!.OnEnd!.Run();
        // Hide switched the first Door off and SetActive true switched its Lamp on; the second
        // copy still has both as written.
        Assert.Equal("A[Holder()]{Door- Lamp}", Write(first));
        Assert.Equal("A[Holder()]{Door Lamp-}", Write(second));
    }

    [Fact]
    public void A_scene_with_a_map_loads()
    {
        // Level_1 builds on Battle, so its map and Patrol go into the Slot inside Level. The map
        // takes # and r from the legend and adds the letter 1 for itself. Patrol's target is
        // Guard1, an object that exists only once the rows have been read.
        Use("""
            <Template name="Wall"/><Template name="Rifleman"><Holder/></Template>
            <Legend name="desert"><Object char="#" is="Wall"/><Object char="r" is="Rifleman" name="R"/></Legend>
            <Scene name="Battle"><Object name="Level"><Slot/></Object></Scene>
            <Scene name="Level_1" is="Battle">
              <Map legend="desert" at="0 10"><Object char="1" is="Rifleman" name="Guard1"/>
                <rows>
                  #.r
                  .1.
                </rows>
              </Map>
              <Object name="Patrol"><Holder target="#Guard1"/></Object>
            </Scene>
            """);
        var load = World.Scenes.Load("Level_1");
        // A worker reads the scene, so how long it takes is up to the machine.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            // Loading and the game loop go on side by side, so each look at IsDone runs a frame
            // first. The 60 seconds are only a limit that turns a load that never ends into a
            // failure.
            World.Loop.Frames(1);
            return load.IsDone;
        }, TimeSpan.FromSeconds(60)));
        Assert.Equal("", Faults);
        // A letter takes up 2 by 2 units and the last row is the lowest. The # in column 0 of the
        // upper row is centred at 1,3, the r in column 2 at 5,3, and the 1 in column 1 of the
        // lower row at 3,1. These places count from the map, which itself is at 0,10.
        Assert.Equal("Level_1{Level{Map@0,10{Wall@1,3 R@5,3[Holder()] Guard1@3,1[Holder()]} Patrol[Holder(target=Guard1)]}}", Write(World.Scenes.Active.Root));
    }

    [Fact]
    public void Joined_walls_share_one_object_and_one_mesh()
    {
        // Mirrored, the rows read .## over ###. That leaves a block of two by two on the right and
        // a single wall at the lower left, so five letters should become two objects.
        var library = Use("""
            <Template name="Rock"><BoxCollider size="2"/><Object name="Look" turn="up"><Box size="2"/></Object></Template>
            <Template name="A"><Map mirror="true"><Object char="#" is="Rock" join="true"/>
              <rows>
                ##.
                ###
              </rows>
            </Map></Template>
            """);
        var map = library.Make("A")!.Transform.Children[0];
        Assert.Equal("", Faults);
        // The block covers x from 2 to 6 and y from 0 to 4, so its middle is 4,2. The single wall
        // keeps its own middle at 1,1.
        Assert.Equal(["Rock@4,2", "Rock@1,1"], map.Children.Select(wall => $"{wall.Object.Name}@{wall.LocalPosition.X},{wall.LocalPosition.Y}"));
        var mesh = map.Object.GetBelow<Drellix.Engine.Rendering.Models.Mesh>()!;
        // The mesh found first belongs to the block and is built from the looks of its four walls.
        Assert.Equal(4, mesh.Of!.Transform.ChildCount);
        // A block of 4 by 4 by 2 reaches 3 from its middle, while a single box of side 2 reaches
        // only about 1.73, so the range shows that the mesh holds the whole block.
        Assert.InRange(mesh.Data.Bounds.Radius, 2.5f, 4);
        // The colliders are joined as well: one of 4 by 4 in place of four, and one of 2 by 2.
        Assert.Equal([new Vector2(4, 4), new Vector2(2, 2)], map.Object.GetAllBelow<BoxCollider>().Select(collider => collider.Size));
    }

    [Fact]
    public void A_letter_with_several_looks_shows_all_of_them_and_always_the_same()
    {
        // The legend gives t two looks. It also gives s a Pine, which the map itself overrides
        // with Stone.
        const string Map = """
            <Template name="Pine"/> <Template name="Birch"/> <Template name="Stone"/>
            <Legend name="wood"><Object char="t" is="Pine"/><Object char="t" is="Birch"/><Object char="s" is="Pine"/></Legend>
            <Template name="A"><Map legend="wood"><Object char="s" is="Stone"/><rows>tttttttttttts</rows></Map></Template>
            """;
        var library = Use(Map);
        var names = library.Make("A")!.Transform.Children[0].Children.Select(tree => tree.Object.Name).ToArray();
        Assert.Equal("", Faults);
        // Which look falls on which place is left open; the test asks only that both turn up in
        // the row.
        Assert.Equal(["Birch", "Pine", "Stone"], names.Distinct().Order());
        // The s is the last letter. A Pine here would mean that the legend had won over the map's
        // own entry.
        Assert.Equal("Stone", names[^1]);
        // The choice must be repeatable, or a map would look different each time it is made.
        Assert.Equal(names, library.Make("A")!.Transform.Children[0].Children.Select(tree => tree.Object.Name));
    }
}
