namespace Corvanta.Stage;

// The stage's own effects.
public sealed partial class Effect
{
    const string Rim = """
        uniform float _IsOutlineEnabled;
        uniform float _OutlineSize;
        uniform float4 _OutlineColor;
        uniform float _AlphaThreshold;

        half4 ink() {
            half4 colour = saturate(half4(_OutlineColor));
            return half4(colour.rgb, 1) * colour.a * half(_IsOutlineEnabled * saturate(_OutlineSize));
        }

        // A ramp, not a step, keeps the rim smooth.
        half solidAt(float2 at) {
            return saturate((paperAt(at).a - half(_AlphaThreshold)) * 1.8);
        }

        // The least and the most paper within the outline's size.
        half2 around(float2 at) {
            half2 found = half2(solidAt(at));
            float2 way = float2(_OutlineSize * pixel, 0);
            for (int i = 0; i < 8; i++) {
                float2 between = way * float2x2(0.92388, 0.38268, -0.38268, 0.92388);
                half3 paper = half3(solidAt(at + way), solidAt(at + between), solidAt(at + way / 2));
                found.x = min(min(found.x, paper.x), min(paper.y, paper.z));
                found.y = max(max(found.y, paper.x), max(paper.y, paper.z));
                way *= float2x2(0.70711, 0.70711, -0.70711, 0.70711);
            }
            return found;
        }

        """;

    /// <summary>
    /// A rim around the paper: "_OutlineSize" in the sprite's pixels, "_OutlineColor", "_AlphaThreshold" and
    /// "_IsOutlineEnabled".
    /// </summary>
    public static Effect Outline { get; } =
        new(
            "outline",
            Rim
                + """
                half4 main(float2 at) {
                    half4 paper = paperAt(at);
                    return paper + ink() * around(at).y * (1 - paper.a);
                }
                """,
            RimValues(6, Vector4.One)
        )
        {
            Reach = "_OutlineSize",
        };

    /// <summary>Like <see cref="Outline"/>, on the paper's own edge.</summary>
    public static Effect InnerOutline { get; } =
        new(
            "inner outline",
            Rim
                + """
                half4 main(float2 at) {
                    half4 paper = paperAt(at);
                    half4 rim = ink() * (1 - around(at).x);
                    return rim * paper.a + paper * (1 - rim.a);
                }
                """,
            RimValues(6, Vector4.One)
        );

    /// <summary>A soft light behind the paper, with the values of <see cref="Outline"/>.</summary>
    public static Effect Glow { get; } =
        new(
            "glow",
            Rim
                + """
                half4 main(float2 at) {
                    // Spread like the seeds of a sunflower, so that few samples show no pattern.
                    float2 way = float2(_OutlineSize * pixel, 0);
                    half light = 0;
                    for (int i = 0; i < 32; i++) {
                        float share = (float(i) + 0.5) / 32;
                        light += solidAt(at + way * sqrt(share)) * half(1 - share) / 16;
                        way *= float2x2(-0.73737, 0.67549, -0.67549, -0.73737);
                    }
                    half4 paper = paperAt(at);
                    return paper + ink() * saturate(light * (2.8 - 1.6 * light)) * (1 - paper.a);
                }
                """,
            RimValues(24, new Vector4(1, 0.87f, 0.45f, 1))
        )
        {
            Reach = "_OutlineSize",
        };

    /// <summary>The shape alone, in the renderer's colour.</summary>
    public static Effect Silhouette { get; } = new("silhouette", "half4 main(float2 at) { return paperAt(at).aaaa; }");

    /// <summary>Without its colours; "_Amount" from 0 to 1 says how much so.</summary>
    public static Effect Grey { get; } =
        new(
            "grey",
            """
            uniform float _Amount;

            half4 main(float2 at) {
                half4 paper = paperAt(at);
                return half4(mix(paper.rgb, half3(dot(paper.rgb, half3(0.3, 0.59, 0.11))), half(_Amount)), paper.a);
            }
            """,
            ("_Amount", Vector4.One)
        );

    static (string, Vector4)[] RimValues(float size, Vector4 colour) =>
        [
            ("_IsOutlineEnabled", Vector4.One),
            ("_OutlineSize", new Vector4(size)),
            ("_OutlineColor", colour),
            ("_AlphaThreshold", new Vector4(0.4f)),
        ];
}
