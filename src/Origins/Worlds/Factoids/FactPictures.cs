namespace Corvanta.WorldScreens;

/// <summary>
/// What a fact's card shows, one word for each fact: one of the <see cref="FactDrawings"/>, or a word's picture; behind an
/// @, a thing that stands in that world; or with a #, the emblem of the world.
/// </summary>
static class FactPictures
{
    /// <summary>
    /// The place of a word in its line is the number of its fact, so words may be exchanged but not
    /// inserted or dropped without moving all that follow. Each line holds 20 words, as many as
    /// FactoidControllerSettings.TotalFactoidCount has by default; raising that count calls for
    /// longer lines. Exactly one space parts two words, and the first half of each line ends with
    /// one: without it the last word of that half and the first of the next would melt into one,
    /// and a doubled space would count as an empty word. Names of several words take underscores. A
    /// word may come twice, as "giraffe" does in SouthAfrica.
    /// </summary>
    static readonly Dictionary<string, string> worlds = new()
    {
        ["AustraliaReef"] =
            "coral @anemone octopus seahorse @manta_ray turtle @giant_clam parrotfish starfish @sea_fans "
            + "@small_fish sponge pufferfish dolphin whale shrimp coral jellyfish sea_cucumber grass",
        ["Canada"] =
            "beaver @moose @northern_lights @maple_tree lake polar_bear rabbit dam @loon frog narwhal wave beach "
            + "igloo ox squirrel truck owl porcupine dinosaur",
        ["CanadaVancouver"] =
            "@orca @raccoon @steam_clock # @cherry_tree otter octopus totem_pole fish tree eagle hummingbird "
            + "banana_slug heron polar_bear starfish ski rope_bridge crow sea",
        ["BrazilAmazon"] =
            "@pink_dolphin @sloth @capybara poison_frog @toucan river ant lily_pad lightning monkey glass_frog "
            + "nest forest nut tongue leaf otter @macaws butterfly tree_frog",
        ["Zeridodoz"] =
            "glass_bottle sweater worm paper can playground @crab_with_a_tin_house @gull glass_bottle violin bus "
            + "trash crow egg gem worm jeans television bird glass_bottle",
        ["Brazil"] =
            "coconut dance @football @marmoset @cable_car @drum wave orange tree nut pineapple kick river "
            + "tamarin frigatebird sand log jump armadillo fox",
        ["SouthAfrica"] =
            "giraffe @elephant @zebras @lion @meerkats ostrich hippo rhino cheetah star @weaver_nests baobab "
            + "penguin grass eye giraffe hand secretary_bird springbok hand",
        ["Mexico"] =
            "butterfly corn axolotl @dog @cactus @piñata tomato volcano flower boat city hummingbird bean "
            + "radish gem turtle roadrunner avocado @guitar flower",
        ["MexicoMayan"] =
            "@pyramid snake shell maya_eight @cacao_tree chili ball @quetzal @jaguar @jaguar gum river bee "
            + "@iguana mouth coati snorkel planet blue @cacao_tree",
        ["UK"] =
            "@hedgehog @sheep @bagpipes castle standing_stones puffin sandwich highland_cow monster cheese "
            + "letter robin unicorn train stairs tea owl dormouse horse worm",
        ["UKLondonCity"] =
            "bell @bus @raven @bridge train pelican fox swan @big_wheel whale guard map telephone elephant mouse "
            + "parrot cat coin clock christmas_tree",
        ["India"] =
            "@taj_mahal elephant tiger @peacock paint king ladder oil_lamp mango train cow rope_bridge tree "
            + "red_panda @sitar nine stairs lily_pad kite mouth",
        ["IndiaKerala"] =
            "# @snake_boat @meal_on_a_banana_leaf plant @kingfisher @otter coconut rain eye @fishing_net "
            + "purple_frog blue_flower tea tree star giant_squirrel hornbill rice heavy duck",
        ["Underground"] =
            "@mole's_room # ant crown @badger potato carrot @tree_root mushroom @fossil mole-rat bug rabbit "
            + "@gems peanut kiss sun mud owl turtle",
        ["China"] =
            "panda newborn_panda great_wall bamboo paper kite fireworks noodle rabbit digger golden_monkey "
            + "caterpillar goldfish @crane striped_mountains train dragon money lizard write",
        ["UndergroundCave"] =
            "bat moth stalactites glow-worms @cave_newt salt forest hand fish bee bat ear @stone_chimes ice bear "
            + "nest @mushrooms volcano oyster dark",
        ["Australia"] =
            "@kangaroo @koala wombat @emu @kookaburra egg echidna red_rock puddle camera farm computer plane "
            + "lake camel quokka fence house bilby log",
        ["USACanyons"] =
            "canyon_river @condor @bighorn_sheep @cactus snake turtle dinosaur shell stone_arch letter desert "
            + "wolf stone tree dinosaur_footprint owl rain hot-air_balloon rabbit nest",
        ["USA"] =
            "statue_of_liberty @towers @water_tower bagel @pigeons train whisper @saxophone trumpet bear ice_pop "
            + "flag eagle squirrel mouth jeans cookie @fire_hydrant basketball elevator",
        ["Egypt"] =
            "# # @sphinx eye hieroglyphs paper river camel eye crocodile @hippo fennec night toothbrush crown "
            + "honey whale dice calendar bug",
        ["Moon"] =
            "bootprint jump quiet sun @moon_buggy moon sun clock golf feather tall finger mirror nose meteor "
            + "@earth ice @earth rocket sleep",
        ["SouthAfricaZulu"] =
            "@hut @bead_cloth tongue @cow music mountain paint river @aloe honey kick corn gift bush_baby "
            + "calabash egret ant crocodile @clay_pots_and_maize @cow",
    };

    /// <param name="index">Counted from 1.</param>
    public static string NameOf(string world, int index) => worlds[world].Split(' ')[index - 1].Replace('_', ' ');
}
