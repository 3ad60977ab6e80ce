/*
 * Corrects mistyped mail domains by exact lookup. The domains table groups slips under the domain
 * that was meant; corrections flattens it once, when the class is initialised, into one entry per
 * slip, in table order. CorrectDomain looks a single domain up there, while DOMAIN_ENTERED and
 * REPLACE_DOMAIN_ENTERED show the same entries as two parallel lists. A new slip for a listed
 * domain therefore needs only one more word in the table.
 */
namespace Corvanta.Core;

// Slips of the finger in an e-mail address. No domain at which somebody else's mail arrives belongs here.
public static partial class GameConstantsTrainer
{
    /// <summary>
    /// Slips are separated by spaces or line breaks only. A comma or semicolon belongs to the slip
    /// itself: "gmail.com," and "gmail,com" are two entries. This field must stay above
    /// corrections, in the same file, because static initialisers run in textual order and
    /// corrections would otherwise read null.
    /// </summary>
    static readonly (string Meant, string Slips)[] domains =
    [
        (
            "gmail.com",
            """
            googlemail.com googlemail.co.uk gmail.co.uk gmail.com.au gmail.co.in gmail.con gmail.cmo gmail.ocm
            gmail.co gmail.cm gmail.om gmail.comm gmail.vom gmail.xom gmail.cim gmail.cpm gmail.com, gmail.coom
            gmail,com gail.com gmil.com gmal.com gmai.com mgail.com gamil.com gmial.com gmali.com ggmail.com
            gmmail.com gmaail.com gmaiil.com gmaill.com fmail.com gnail.com gmsil.com gmqil.com gmaul.com gmaol.com
            gma1l.com gmaik.com gmai;.com gmai1.com gmai,.com gmail.c0m gmail.clm gmail.ckm gmail.coj gmail.cok
            gmail.co, gmail.dom gmail.fom gmail.coma gmail.come gmail.comn gmail.coml gmail.ccom gmail.mco gmail.cmm
            """
        ),
        (
            "yahoo.com",
            """
            yahoo.con yahoo.cmo yahoo.ocm yahoo.co yahoo.cm yahoo.om yahoo.comm yahoo.vom yahoo.xom yahoo.cim
            yahoo.cpm yahoo.com, yahoo.coom yahoo,com ahoo.com yhoo.com yaoo.com yaho.com ayhoo.com yhaoo.com
            yaoho.com yyahoo.com yaahoo.com yahhoo.com yahooo.com tahoo.com uahoo.com yshoo.com yqhoo.com yagoo.com
            yajoo.com yahio.com yahpo.com yah0o.com yahoi.com yahop.com yaho0.com yahoo.c0m yahoo.clm yahoo.ckm
            yahoo.coj
            """
        ),
        (
            "outlook.com",
            """
            outlok.com outlook.con
            """
        ),
        (
            "hotmail.com",
            """
            hotmail.con hotmail.cmo hotmail.ocm hotmail.co hotmail.cm hotmail.om hotmail.comm hotmail.vom
            hotmail.xom hotmail.cim hotmail.cpm hotmail.com, hotmail.coom hotmail,com otmail.com htmail.com
            homail.com hotail.com hotmil.com hotmal.com hotmai.com ohtmail.com htomail.com homtail.com hotamil.com
            hotmial.com hotmali.com hhotmail.com hootmail.com hottmail.com hotmmail.com hotmaail.com hotmaiil.com
            hotmaill.com gotmail.com jotmail.com hitmail.com hptmail.com h0tmail.com hormail.com hoymail.com
            hotnail.com hotmsil.com hotmqil.com hotmaul.com hotmaol.com hotma1l.com hotmaik.com hotmai;.com
            hotmai1.com hotmai,.com hotmail.c0m hotmail.clm hotmail.ckm hotmail.coj hotmail.cok hotmail.co,
            hotmail.dom hotmail.fom hotmail.coma hotmail.come hotmail.comn hotmail.coml hotmail.ccom hotmail.mco
            hotmail.cmm hotmail.cum hotmail.cam hotmail.conm hotmail.comk hotmail;com htmail.con homail.con
            """
        ),
    ];

    /// <summary>
    /// A slip may occur only once in the whole table, even under different domains: a repeated key
    /// makes the constructor throw, and then the entire class, flags included, fails to initialise.
    /// Keys compare by case, so "gmail.con" becomes "gmail.com" but "Gmail.con" comes back
    /// untouched.
    /// </summary>
    static readonly OrderedDictionary<string, string> corrections = new(
        from domain in domains
        from slip in domain.Slips.Split([' ', '\r', '\n'], StringSplitOptions.RemoveEmptyEntries)
        select KeyValuePair.Create(slip, domain.Meant)
    );

    /// <summary>
    /// Position links both lists: index 0 is "googlemail.com" here and "gmail.com" in
    /// REPLACE_DOMAIN_ENTERED.
    /// </summary>
    public static IReadOnlyList<string> DOMAIN_ENTERED => corrections.Keys;

    /// <summary>What each of <see cref="DOMAIN_ENTERED"/> stands for.</summary>
    public static IReadOnlyList<string> REPLACE_DOMAIN_ENTERED => corrections.Values;

    /// <summary>The domain that was meant. It must match a known slip exactly; any other comes back as it is.</summary>
    public static string CorrectDomain(string entered) => corrections.GetValueOrDefault(entered, entered);
}
